import { APIS } from '../http/apis';
import { Refused } from '../http/failures';
import { get } from '../http/request';
import { globalToast, toastFailure } from '../toast';
import { isFigure } from '../tool/numbers';

const NO_SWITCHES = '获取开关配置失败';

export async function getSwitchConfig() {
  try {
    const switches = await get(APIS.getParameterSwitch);
    if (!switches) throw new Refused('C0000', NO_SWITCHES);
    return switches;
  } catch (error) {
    if (!(error instanceof Refused)) throw error;
    globalToast.show(NO_SWITCHES);
    // Callers show the office's reason next, if it has given one.
    throw error.message ? error : new Refused(error.status, NO_SWITCHES);
  }
}

/** Tells the broker how many houses can still be looked at today. */
export async function getHoursAttrDataCount() {
  const result = await get(APIS.getHoursAttrDataCount).catch((error) => {
    if (error instanceof Refused) toastFailure(error);
    throw error;
  });
  const left = result?.lookRoomCount;
  if (!isFigure(left)) throw new Refused('C0000', '', result);
  globalToast.show(`今日还可查看${left}套`);
}
