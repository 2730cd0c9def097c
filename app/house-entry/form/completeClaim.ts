import { APIS } from '../../core/http/apis';
import { failureText, Interrupted } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { backAt } from '../../core/navigation/frontScreen';
import { loadOr, storage } from '../../core/storage/storage';
import type { DraftKey } from '../../core/storage/storageKeys';
import { globalToast } from '../../core/toast';
import { confirm } from '../../widgets/dialogs/confirm';
import { allWindowsClosed } from '../../widgets/dialogs/windows/openWindows';
import { ownKey } from '../../widgets/forms/record/createDraft';
import { reloadInPlace } from '../../widgets/lists/usePages';

async function keyFor(claim: string): Promise<DraftKey> {
  const name = `savedClaim${claim} ` as const;
  return (await ownKey(name)) ?? name;
}

/** Finds a claim whose house this broker has saved, but which the server still counts as open. */
export async function loadSavedClaim(claim: string | undefined) {
  const house = claim ? await loadOr<string | null>(await keyFor(claim), null) : null;
  return claim && house !== null ? { claim, house } : null;
}

/**
 * Remembers that the claim's house is saved: opening the claim again then only completes it. `house` is the
 * id of the house, if the server has sent it.
 */
export const keepSavedClaim = async (claim: string, house = '') =>
  storage.save({ key: await keyFor(claim), data: house, expires: null });

/**
 * If the answer to a save was lost, the server may refuse the next try as a duplicate of the first. Only the
 * broker can tell, so he is asked. If he says yes, the house counts as saved.
 */
export async function askWhetherSaved(
  { claim, isChanged }: { claim?: string; /** Since it was sent. */ isChanged: boolean },
  refusal: string,
  screen: string,
) {
  await backAt(screen);
  const isSaved = await confirm({
    title: refusal,
    content: `上次提交没有收到回复，房源可能当时已保存。如果已有房源就是您刚才提交的，${claim ? '可直接完成认领' : '无需再次提交'}。${isChanged ? '此后修改的内容请在房源详情中编辑。' : ''}`,
    okText: claim ? '完成认领' : '是我提交的',
    cancelText: '继续编辑',
    isSudden: true,
  });
  if (isSaved && claim) await keepSavedClaim(claim);
  return isSaved;
}

/**
 * This broker's own house stands at the claim's address. Perhaps it is that of the claim: its save got no answer, and he
 * has left the form.
 */
export async function askWhetherListed(claim: string, house: string, refusal: string) {
  const isListed = await confirm({
    title: refusal,
    content: '该地址的房源是您录入的。如果就是为这位业主录入的，可直接完成认领',
    okText: '完成认领',
    cancelText: '继续编辑',
    isSudden: true,
  });
  if (isListed) await keepSavedClaim(claim, house);
  return isListed;
}

type Asking = {
  /** The screen that waits for it. Without one he may be anywhere when it fails, so `about` names the house. */
  screen?: string;
  about?: string;
};

/**
 * Completes a claim after its house is saved. If that fails, the broker can try again at once or open the
 * claim later. Returns whether it worked.
 */
export async function completeClaim(claim: string, house: string, asking: Asking): Promise<boolean> {
  const { screen, about } = asking;
  await keepSavedClaim(claim, house);
  try {
    await post(APIS.putRoomExpand, { id: claim });
    await storage.remove({ key: await keyFor(claim) });
    void reloadInPlace(APIS.claimRoomPage);
    return true;
  } catch (error) {
    // The session has ended or a face check is due. The claim can be completed afterwards.
    if (error instanceof Interrupted) return false;
    await (screen ? backAt(screen) : allWindowsClosed());
    // The toast would cover the question, which says the same.
    globalToast.close();
    const isAgain = await confirm({
      title: '房源已保存，但认领尚未完成',
      content: `${about ? `${about}：` : ''}${failureText(error)}\n稍后再次点击“拓房”，可继续完成认领`,
      okText: '重试',
      cancelText: '稍后处理',
      mustChoose: true,
      isSudden: true,
    });
    if (!isAgain || !(await completeClaim(claim, house, asking))) return false;
    globalToast.show('认领已完成');
    return true;
  }
}
