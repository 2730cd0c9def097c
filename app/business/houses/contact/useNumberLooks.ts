import { useEffect, useEffectEvent, useState } from 'react';

import { APIS } from '../../../core/http/apis';
import { Explained, failureText, Refused } from '../../../core/http/failures';
import { get, post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import { dialFault } from '../../../core/native/other-apps/dial';
import { getSwitchConfig } from '../../../core/session/officeLimits';
import { toastFailure } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { useWork } from '../../../core/useWork';
import type { RoomContact } from '../../../domain/houses/roomRecord';
import { useBusy } from '../../../widgets/dialogs/useBusy';
import { callAbout } from './callAbout';
import type { ContactSource } from './contactSource';

/** A number of the exchange that leads to the contact for a while, or the contact's own. */
export type NumberKind = 'VIRTUAL_NUMBER' | 'REAL_NUMBER';
/** `onFound` is called when the office has given a number, but not if the record already has it. */
export type Look = (contact: RoomContact, kind?: NumberKind, onFound?: () => void) => Promise<void>;

/** For how many houses a number may still be looked up today. Kinds without a limit are missing. */
type Left = { virtualNumberCount?: number; realNumberCount?: number };

/** Looks up the number of a contact, then asks whether to call it. */
export function useNumberLooks({ asked, cityCode, countsAtOnce, usage }: ContactSource, isOpen: boolean) {
  const [left, setLeft] = useState<Left>();
  // The office may have counted it also if the broker has stopped waiting.
  const { whileBusy } = useBusy(undefined, { isSent: true });
  const work = useWork();

  async function numberOf({ phone, contactId }: RoomContact, kind?: NumberKind, onFound?: () => void) {
    if (phone && /^\d+$/.test(phone)) return { number: phone };
    const look = { ...asked, phone, cityCode, id: contactId, roomContactTypeEnum: kind };
    const found = await whileBusy((signal) =>
      thenTell(post(APIS.saveRoomContactRecord, look, signal), () => void countLeft()),
    );
    onFound?.();
    const number = found?.virtualNumber;
    const fault = dialFault(number);
    if (fault) throw new Explained(fault);
    return { number, validUntil: kind === 'VIRTUAL_NUMBER' ? found?.unbindTime : undefined };
  }

  async function countLeft() {
    const switches = await getSwitchConfig().catch(toastFailure);
    if (!switches) return;
    const hasVirtual = switches.numberStatus !== 'DISABLED';
    const hasReal = switches.realStatus !== 'DISABLED';
    if (!hasVirtual && !hasReal) return setLeft(undefined);
    const counts = await get(APIS.getRoomContactRecordCount, asked).catch((error) => {
      // The broker already has the number, so a refusal to tell the count doesn't matter to him.
      if (!(error instanceof Refused)) toastFailure(error);
    });
    if (!counts) return;
    setLeft({
      ...(hasVirtual && { virtualNumberCount: Number(counts.virtualNumberCount ?? NaN) }),
      ...(hasReal && { realNumberCount: Number(counts.realNumberCount ?? NaN) }),
    });
  }

  const countOnOpening = useEffectEvent(() => {
    if (isOpen && countsAtOnce) void countLeft();
  });
  useEffect(() => countOnOpening(), [isOpen]);

  const look: Look = (contact, kind, onFound) =>
    work(async (here) => {
      const track = (result: object) =>
        sendBuryingPointAndSave(
          'ROOM',
          'CONTACT_ROOM',
          kind === 'VIRTUAL_NUMBER' ? 'QUERY_SMALL_NUMBER' : 'QUERY_REAL_NUMBER',
          {
            ...usage,
            ...result,
            ...(contact.roomContactRelationEnumDesc && { 角色类型: contact.roomContactRelationEnumDesc }),
          },
        );
      const found = numberOf(contact, kind, onFound);
      found.then(
        () => track({ 结果: '成功' }),
        (error) => track({ 结果: '失败', 失败原因: failureText(error) }),
      );
      callAbout(asked.roomRentSaleTypeEnum, { name: contact.name, ...(await here(found)) });
    });

  return { left, look };
}
