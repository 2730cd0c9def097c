import { get } from '../../core/http/request';
import { loadOr, storage } from '../../core/storage/storage';
import { listOf } from '../../core/tool/arrays';

const limits = { UPDATE_BAND_LOOK: 'editTime', COMPLETE_BAND_LOOK: 'finishTime' } as const;

type StoredLimits = { [Name in (typeof limits)[keyof typeof limits]]?: string };

/** Loads the limits and stores them for `loadViewingLimits`. If that fails, the old ones stay. */
export async function updateViewingLimits() {
  const answer = listOf(await get('/security/order/order/queryBandLookParameter').catch(() => null));
  if (!answer.length) return;
  const known = answer.filter(({ id }) => id in limits).map(({ id, name }) => [limits[id], name]);
  await storage.save({ key: 'bandLookTime', data: Object.fromEntries(known), expires: null });
}

/**
 * How long before a viewing it can be changed, and how long
 * after it can be entered. In milliseconds; 0 means no limit.
 */
export async function loadViewingLimits() {
  const { editTime, finishTime } = await loadOr<StoredLimits>('bandLookTime', {});
  return { editTime: Number(editTime) || 0, finishTime: Number(finishTime) || 0 };
}
