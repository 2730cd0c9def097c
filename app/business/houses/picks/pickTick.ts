import type { GestureResponderEvent } from 'react-native';

import type { ListedHouse } from '../../../domain/houses/houseRecords';
import { confirm } from '../../../widgets/dialogs/confirm';
import type { Tick } from '../rows/HouseTick';

export type TouchPoint = { x: number; y: number };

export type Picking<Row> = {
  chosen: readonly string[];
  /** Declared as a method, so that a basket for all kinds of rooms also fits a list of one kind. */
  onToggle(room: Row, touch: TouchPoint): void;
};

const offSite = '因该房源在外网暂未上架，用户无法查看房源链接，建议保存图片来进行发送';

/** The tick that chooses a room for a customer. `isGone`: the room is no longer on the market. */
export function pickTick<Row extends ListedHouse>(
  room: Row,
  id: string,
  { chosen, onToggle }: Picking<Row>,
  isGone = false,
): Tick {
  const isOffSite = room.extranetRoomStatus === 'DISABLED';
  function press({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (isGone) return;
    if (isOffSite) return void confirm({ title: offSite, okText: '知道了', isNotice: true });
    onToggle(room, { x: pageX, y: pageY });
  }
  return { isChosen: chosen.includes(id), isRefused: isGone || isOffSite, onPress: press };
}
