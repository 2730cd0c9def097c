import { APIS } from '../../core/http/apis';
import { failureText } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { confirm } from '../../widgets/dialogs/confirm';

/**
 * Marks a claimed house as entered. Its listing is saved by then: if the office doesn't hear of it, the broker learns
 * that the claim is still open and may try again. Answers whether it worked in the end.
 */
export async function completeClaim(id: string): Promise<boolean> {
  try {
    await post(APIS.putRoomExpand, { id });
    return true;
  } catch (error) {
    const answers = { okText: '重试', cancelText: '稍后处理', mustChoose: true };
    const title = '房源已保存，但认领尚未完成';
    return (await confirm({ title, content: failureText(error), ...answers })) && completeClaim(id);
  }
}
