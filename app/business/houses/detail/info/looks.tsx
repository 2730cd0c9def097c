import { APIS } from '../../../../core/http/apis';
import { get } from '../../../../core/http/request';
import type { RoomRecord } from '../../../../domain/roomRecord';
import { isClosed } from '../../../../domain/roomStates';
import { openDialog } from '../../../../widgets/dialogs/windows/openDialog';
import { LookAnswer } from './LookAnswer';

const asked = (house: RoomRecord) => ({
  roomId: house.roomId,
  roomNo: house.roomNo,
  roomRentSaleTypeEnum: house.leaseTypeEnum,
  validStatus: !isClosed(house),
});

type Lines = [label: string, fact: string][];

/** Shows what was uncovered until the broker has read it. */
const show = (pageY: number, lines: Lines, count?: unknown) =>
  openDialog<void>((visible, close) => (
    <LookAnswer visible={visible} pageY={pageY} lines={lines} count={count} onClose={() => close()} />
  ));

/** Each look is recorded by the server. They answer what the house's record then says. */
export const looks = {
  async room(house: RoomRecord, pageY: number): Promise<Partial<RoomRecord>> {
    const found = await get(APIS.lookRoomNumberAndFloorRecord, asked(house));
    const { floors, roomNumber, lookRoomCount } = found ?? {};
    const lines: Lines = [
      ['楼层', floors?.map(({ name }) => name).join() ?? ''],
      ['房号', roomNumber ?? ''],
    ];
    await show(pageY, lines, lookRoomCount);
    return found ? { floors, roomNumber } : {};
  },

  async key(house: RoomRecord, pageY: number): Promise<Partial<RoomRecord>> {
    const found = await get(APIS.lookRoomKeyRemarkRecord, asked(house));
    const { keyTypeEnum, keyRemark, lookRoomCount } = found ?? {};
    const type = keyTypeEnum === 'PASSWORD' ? '密码钥匙' : '实体钥匙';
    await show(pageY, [['钥匙', `${type}（${keyRemark ?? ''}）`]], lookRoomCount);
    return found ? { keyRemark } : {};
  },
};
