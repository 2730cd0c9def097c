import { loadOr } from '../../core/storage/storage';

/**
 * How long before a viewing it can still be changed, and how long after it can be written down, in ms. 0 sets no
 * limit.
 */
export async function loadViewingLimits() {
  const { editTime, finishTime } = await loadOr<{ editTime?: string; finishTime?: string }>(
    'bandLookTime',
    {},
  );
  return { editTime: Number(editTime) || 0, finishTime: Number(finishTime) || 0 };
}
