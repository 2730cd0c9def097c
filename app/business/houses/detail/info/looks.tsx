/*
 * Fetches the masked facts of a house when the broker presses a link and shows them in a window. A
 * press runs the request, then stores the answer together with the height of the tap, then opens
 * the window. Closing it hands the uncovered fields to the caller, who has to merge them into the
 * record.
 */
import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { APIS } from '../../../../core/http/apis';
import { get } from '../../../../core/http/request';
import { useWork } from '../../../../core/useWork';
import { floorNames } from '../../../../domain/houses/names';
import type { RoomRecord } from '../../../../domain/houses/roomRecord';
import { isClosed } from '../../../../domain/houses/roomStates';
import type { AskedRoom } from '../../../../domain/replies/houses/houseDetail';
import { LookAnswer } from './LookAnswer';

type Found = {
  lines: [label: string, fact: string][];
  /** For how many houses the broker has looked up something today. */
  count?: number;
  /** The facts, to be put into the house's record. */
  uncovered: Partial<RoomRecord>;
};

/**
 * Both looks return the same shape, so the hook needs no cases; a further kind of look is one more
 * entry here.
 */
const looks = {
  async room(asked: AskedRoom): Promise<Found> {
    const found = await get(APIS.lookRoomNumberAndFloorRecord, asked);
    const { floors, roomNumber, lookRoomCount: count } = found ?? {};
    const lines: Found['lines'] = [
      ['楼层', floorNames(floors)],
      ['房号', roomNumber ?? ''],
    ];
    // Without an answer nothing is handed over, so the fields in the house's record aren't
    // overwritten with undefined.
    return { lines, count, uncovered: found ? { floors, roomNumber } : {} };
  },
  async key(asked: AskedRoom): Promise<Found> {
    const found = await get(APIS.lookRoomKeyRemarkRecord, asked);
    const { keyTypeEnum, keyRemark, lookRoomCount: count } = found ?? {};
    const type = keyTypeEnum === 'PASSWORD' ? '密码钥匙' : '实体钥匙';
    return {
      lines: [['钥匙', `${type}（${keyRemark ?? ''}）`]],
      count,
      uncovered: found ? { keyRemark } : {},
    };
  },
};

/**
 * Looks up masked facts, one at a time because each look is recorded.
 * `onLook` gets the fact after the broker has closed the `answer`.
 */
export function useLooks(house: RoomRecord, onLook: (uncovered: Partial<RoomRecord>) => void) {
  const work = useWork();
  const [found, setFound] = useState<Found & { pageY: number }>();
  const [isOpen, setIsOpen] = useState(false);
  // Built anew at each render, so that a look asks about the house as it is now.
  const asked: AskedRoom = {
    roomId: house.roomId,
    roomNo: house.roomNo,
    roomRentSaleTypeEnum: house.leaseTypeEnum,
    validStatus: !isClosed(house),
  };
  // Takes the kind first and returns the handler for the press, as in `look('key')`.
  const look =
    (kind: keyof typeof looks) =>
    ({ nativeEvent: { pageY } }: GestureResponderEvent) =>
      work(async (here) => {
        // Stored before the window opens, and not reached if the request throws, so a failed look
        // opens nothing.
        setFound({ ...(await here(looks[kind](asked))), pageY });
        setIsOpen(true);
      });

  function close() {
    setIsOpen(false);
    // `isOpen` is set only after `found`, so the assertion holds. The check also keeps a close of
    // a window that isn't open from handing over the fact.
    if (isOpen) onLook(found!.uncovered);
  }
  return { look, answer: found && <LookAnswer {...found} visible={isOpen} onClose={close} /> };
}
