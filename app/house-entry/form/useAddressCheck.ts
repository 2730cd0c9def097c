import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';

import { APIS } from '../../core/http/apis';
import { failureText, Refused } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { backAt } from '../../core/navigation/frontScreen';
import { globalToast, toastFailure } from '../../core/toast';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { MASK } from '../../domain/houses/roomStates';
import { confirm } from '../../widgets/dialogs/confirm';
import { addressText } from '../addressText';
import { askWhetherListed } from './completeClaim';
import { findOwnHouse } from './findHouse';
import { isDuplicate } from './refusals';

type Options = {
  /** Always the current form, also after a request. */
  latest: () => HouseForm;
  start: HouseForm;
  /** The new house as the form has sent it, if the office may have it by now. */
  sent: () => HouseForm | undefined;
  onRefused: (status: string) => void;
  claim: string | undefined;
  /** The claimed house turns out to be stored already. */
  onListed: () => void;
  /** The broker chooses to go on with the stored house. */
  onExisting: (roomId: string) => void;
};

/** Any other answer is a sentence for the broker, which may name a number, too. */
const isId = (answer: string) => /\d/.test(answer) && !/[^!-~]/.test(answer);

/** Asks the server whether a house is already stored, as soon as its address is complete. */
export function useAddressCheck(options: Options) {
  const { latest, start, sent, onRefused, claim, onListed, onExisting } = options;
  const screen = useContext(NavigationRouteContext)?.key;
  const asked = useRef('');

  return async function check() {
    const form = latest();
    const sentForm = sent();
    const text = textOf(form);
    if (!form.buildingId || !form.roomNumber || form.roomNumber === MASK || text === asked.current) return;
    // He would read that he himself has taken the address.
    if (sentForm && textOf(sentForm) === text) return;
    asked.current = text;
    if (start.roomId && placeOf(form) === placeOf(start)) return;
    // The broker may have typed another address meanwhile.
    const isSame = () => textOf(latest()) === text;

    try {
      const answer = await post(APIS.checkRoomExist, addressOf(form));
      await backAt(screen);
      if (!answer || !isSame() || String(answer) === String(form.roomId)) return;
      if (!isId(String(answer))) return globalToast.show(String(answer));
      const title = `[${addressText(form)}]`;
      const content = '已存在无效房源,是否跳转到该房源的编辑页？';
      if (await confirm({ title, content, isSudden: true })) onExisting(String(answer));
    } catch (error) {
      if (!(error instanceof Refused)) {
        // Without an answer the same address is checked again next time.
        asked.current = '';
        return;
      }
      const own = claim && isDuplicate(error) && (await findOwnHouse(form).catch(() => undefined));
      await backAt(screen);
      if (!isSame()) return;
      onRefused(error.status);
      if (!own) return toastFailure(error);
      if (await askWhetherListed(claim, own, failureText(error))) onListed();
    }
  };
}

function addressOf(form: HouseForm) {
  const { buildingId, floors, roomNumber, roomRentWayEnum, roomPropertyRightTypeEnum, leaseTypeEnum } = form;
  return {
    buildingId,
    floors,
    roomNumber,
    roomRentWayEnum,
    roomPropertyRightTypeEnum,
    sale: leaseTypeEnum === 'SALE',
  };
}
const textOf = (form: HouseForm) => JSON.stringify(addressOf(form));

/** The form keeps more of a floor than the office sends. */
const placeOf = ({ buildingId, floors, roomNumber }: HouseForm) =>
  JSON.stringify([buildingId, floors.map(({ id }) => id).sort(), roomNumber]);
