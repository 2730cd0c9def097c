import { APIS } from '../../core/http/apis';
import { failureText } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { loadPerson } from '../../core/session/person';
import { loadOr, storage } from '../../core/storage/storage';
import { globalToast } from '../../core/toast';
import { confirm } from '../../widgets/dialogs/confirm';
import { keyOf } from '../../widgets/forms/drafts/useDraft';

const keyFor = async (claim: string) => keyOf(`savedClaim${claim} `, (await loadPerson()).id ?? '');

/** A claim whose house this broker has saved, while the office hasn't heard that it is completed. */
export async function loadSavedClaim(claim: string | undefined) {
  const house = claim ? await loadOr<string | null>(await keyFor(claim), null) : null;
  return claim && house !== null ? { claim, house } : null;
}

/**
 * Marks a claim as entered, whose house is saved by then. If the office doesn't hear of it, the broker learns that the
 * claim is still open and may try again, at once or by opening it later. Answers whether it worked.
 */
export async function completeClaim(claim: string, house: string): Promise<boolean> {
  const key = await keyFor(claim);
  await storage.save({ key, data: house, expires: null });
  try {
    await post(APIS.putRoomExpand, { id: claim });
    await storage.remove({ key });
    return true;
  } catch (error) {
    // It would cover the question, which says it, too.
    globalToast.close();
    const isAgain = await confirm({
      title: '房源已保存，但认领尚未完成',
      content: `${failureText(error)}\n稍后再次点击“拓房”，可继续完成认领`,
      okText: '重试',
      cancelText: '稍后处理',
      mustChoose: true,
    });
    return isAgain && completeClaim(claim, house);
  }
}
