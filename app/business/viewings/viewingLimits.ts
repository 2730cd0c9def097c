import { get } from '../../core/http/request';
import { loadOr, storage } from '../../core/storage/storage';
import { listOf } from '../../core/tool/arrays';

const limits = { UPDATE_BAND_LOOK: 'editTime', COMPLETE_BAND_LOOK: 'finishTime' } as const;

type StoredLimits = { [Name in (typeof limits)[keyof typeof limits]]?: string };

/** Asks for the limits that `loadViewingLimits` answers. Without an answer the old ones stay. */
export async function keepViewingLimits() {
  const answer = listOf(await get('/security/order/order/queryBandLookParameter').catch(() => null));
  if (!answer.length) return;
  const known = answer.filter(({ id }) => id in limits).map(({ id, name }) => [limits[id], name]);
  await storage.save({ key: 'bandLookTime', data: Object.fromEntries(known), expires: null });
}

/**
 * How long before a viewing it can still be changed, and how long after it can be written down, in ms. 0 sets no
 * limit.
 */
export async function loadViewingLimits() {
  const { editTime, finishTime } = await loadOr<StoredLimits>('bandLookTime', {});
  return { editTime: Number(editTime) || 0, finishTime: Number(finishTime) || 0 };
}
