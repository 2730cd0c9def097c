/*
 * Returns `open`, which loads a tower's floor plans and then shows them in the photo viewer, and
 * `isWaiting` for the button that calls it. `load` does the requests, and the second function
 * given to `wait` receives its plans.
 */
import { APIS } from '../../../core/http/apis';
import { Explained } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import { push } from '../../../core/navigation/navigation';
import { useIsHere } from '../../../core/navigation/useIsHere';
import { getSwitchConfig } from '../../../core/session/officeLimits';
import { useAwaited } from '../../../core/useAwaited';
import type { HouseBuilding } from './useBusinessInfo';

/** Opens the floor plans of a tower. They can't be saved. */
export function useFloorPlans({ gardenId, buildingId, cityCode }: HouseBuilding) {
  const { wait, isWaiting } = useAwaited(buildingId);
  const isHere = useIsHere();

  // The switches are awaited first: if that fails, the plans aren't requested.
  async function load() {
    await getSwitchConfig();
    const query = {
      gardenId,
      buildingId,
      cityCode,
      imgSize: '750x556',
    };
    // No answer, an answer without a list and an empty list all end in the same message, so the
    // viewer gets at least one picture.
    const plans = (await get(APIS.queryGardenImageForPlane, query))?.item;
    if (!plans?.length) throw new Explained('此大厦暂无平面图');
    return plans;
  }

  return {
    isWaiting,
    // The broker may leave the page while the plans load. Without `isHere()` the viewer would then
    // open over another page. The three lists come from the same `plans` in the same order, so one
    // index finds a picture, its type and its unit.
    open: () =>
      void wait(
        load,
        (plans) =>
          isHere() &&
          push('LookPhotoModal', {
            imageData: plans.map(({ imgUrl }) => imgUrl),
            curentIndex: 0,
            appointImageType: plans.map(({ typeDesc }) => typeDesc),
            unitName: plans.map(({ unitName }) => unitName),
            hasSaveImg: false,
          }),
      ),
  };
}
