import { get, post } from '../core/http/request';
import { isIOS } from '../core/native/playedPhone';
import { deviceFacts } from '../core/session/device';
import { storage } from '../core/storage/storage';
import { listOf } from '../core/tool/arrays';

/** The server sends notifications that the installed version understands. */
export async function reportVersion() {
  const { appVersion, systemName } = await deviceFacts();
  const deviceType = isIOS ? systemName.toUpperCase() : 'Android';
  const version = { appVersion, deviceType, receivePlatForm: 'KIV_APP' };
  await post('/security/push/appVersionUpdate', version).catch(() => {});
}

const limits = { UPDATE_BAND_LOOK: 'editTime', COMPLETE_BAND_LOOK: 'finishTime' } as const;

/** How long a viewing can still be changed, and how late it can be written down. Without an answer the old limits stay. */
export async function keepViewingLimits() {
  const answer = listOf(await get('/security/order/order/queryBandLookParameter').catch(() => null));
  if (!answer.length) return;
  const known = answer.filter(({ id }) => id in limits).map(({ id, name }) => [limits[id], name]);
  await storage.save({ key: 'bandLookTime', data: Object.fromEntries(known), expires: null });
}
