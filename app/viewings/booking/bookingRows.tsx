/*
 * Describes the rows of the booking form as data and draws their custom parts: the chips of houses
 * and of companions, and the map button beside the meeting place. The booking type and the order
 * decide which rows are shown or required. The custom parts get the form's values and a change
 * function, open a picker and hand its answer to change, so they keep no copy of their own.
 */
import { openPicker } from '../../core/navigation/openPicker';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { cleanText } from '../../core/tool/texts';
import { viewedRoomText } from '../../domain/viewings/viewedRooms';
import type { Change, FormRow } from '../../widgets/forms/FormRow';
import { RowButton } from '../../widgets/forms/inputs/RowButton';
import { type Booking, isAhead, needsHouses, withPerson } from './bookingForm';
import type { BookingParams } from './bookingTypes';
import { PickedChips } from './PickedChips';

type Dates = { minDate?: Date; maxDate?: Date; faultOf: (text: string) => string | undefined };

/**
 * dates is spread into the first row, so its limits and faultOf concern that row alone.
 */
export const bookingRows = (params: BookingParams, dates: Dates): FormRow<Booking>[] => [
  { label: '带看时间', kind: 'dateTime', field: 'dateTime', required: true, ...dates },
  {
    label: '带看房源',
    kind: 'custom',
    field: 'houseList',
    said: ({ houseList }) => houseList.map(viewedRoomText),
    isHigh: true,
    required: needsHouses(params.orderDetail),
    shown: () => params.orderDetail.businessSegmentsEnum !== 'NEW_HOUSE',
    draw: ({ houseList }, { change }) => (
      <Houses houseList={houseList} change={change} orderDetail={params.orderDetail} />
    ),
  },
  {
    label: '见面地点',
    kind: 'text',
    field: 'location',
    required: true,
    maxLength: 30,
    // The place is asked for only while isAhead holds for the type; bookingRequest sends the
    // location either way.
    shown: () => isAhead(params.type),
    clean: cleanText,
    end: ({ houseList, location, latitude, longitude }, { change }) => (
      <MapButton
        place={{ location, latitude, longitude }}
        houseList={houseList}
        change={change}
        orderDetail={params.orderDetail}
      />
    ),
  },
  {
    // Wide spaces make this label as wide as those above.
    label: '带\u2002看\u2002人',
    kind: 'custom',
    field: 'accompanys',
    said: ({ accompanys }) => accompanys.map(({ peopleName }) => peopleName),
    isHigh: true,
    required: true,
    draw: ({ accompanys }, { change }) => <Companions accompanys={accompanys} change={change} />,
  },
  { label: '备注', kind: 'longText', field: 'remark', maxLength: 100, clean: cleanText, placeholder: ' ' },
];

type Own<Field extends keyof Booking> = Pick<Booking, Field> & { change: Change<Booking> };
type Order = Pick<BookingParams, 'orderDetail'>;

/**
 * Both ways of changing the list write a whole new one: removing filters by roomId, and the picker
 * answers with the full selection, not just the additions, which is why its items replace the
 * list.
 */
const Houses = ({ houseList, change, orderDetail }: Own<'houseList'> & Order) => (
  <PickedChips
    items={houseList.map((house) => ({ id: house.roomId, text: viewedRoomText(house) }))}
    onRemove={(id) => change({ houseList: houseList.filter(({ roomId }) => roomId !== id) })}
    add="增加"
    onAdd={() =>
      openPicker(
        'HouseCheckboxTab',
        { checkedList: houseList, hasLen: houseList.length, orderDetail },
        ({ items }) => change({ houseList: items }),
      )
    }
  />
);

/**
 * Here the picker answers with one person, so withPerson makes the new list from the present one,
 * whereas the answer for houses replaces the list.
 */
const Companions = ({ accompanys, change }: Own<'accompanys'>) => (
  <PickedChips
    items={accompanys.map(({ peopleId, peopleName }) => ({ id: peopleId, text: peopleName }))}
    onRemove={(id) => change({ accompanys: accompanys.filter(({ peopleId }) => peopleId !== id) })}
    add="添加"
    onAdd={() =>
      openPicker('AddAccompany', { title: '带看人', placeholder: '请输入带看人名字' }, (person) =>
        change({ accompanys: withPerson(accompanys, person) }),
      )
    }
  />
);

type MapProps = Order & Own<'houseList'> & { place: Pick<Booking, 'location' | 'latitude' | 'longitude'> };

function MapButton({ place, houseList, change, orderDetail }: MapProps) {
  const { location, latitude, longitude } = place;
  function openMap() {
    // The map gets the houses as its locations, so an order that needs houses must have one first.
    // An order that needs none opens the map with whatever the list holds, even nothing.
    if (needsHouses(orderDetail) && !houseList.length) return globalToast.show('请添加带看房源');
    // The map is given the present place only if the name and both coordinates are there. A name
    // with null coordinates gives null instead.
    const selectLocation =
      location && latitude && longitude
        ? { gardenName: location, longitude, latitude, type: 'mapEdit' as const }
        : null;
    // A place without coordinates writes null over the old ones, so that the new name isn't stored
    // with the coordinates of the place before it.
    openPicker('DavurMapSearch', { locations: houseList, selectLocation }, ({ title, ...point }) =>
      change({ location: title, latitude: point.latitude ?? null, longitude: point.longitude ?? null }),
    );
  }
  return <RowButton icon="ditu1" label="在地图上选择见面地点" color={colors.accent} onPress={openMap} />;
}
