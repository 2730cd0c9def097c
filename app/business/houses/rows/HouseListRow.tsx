import { push } from '../../../core/navigation/navigation';
import { usePerson } from '../../../core/session/person';
import type { RoomListRecord } from '../../../domain/houses/houseRecords';
import type { ActualUse, LeaseType } from '../../../domain/houses/houses';
import { leases } from '../leases';
import { areaText, dateLine, housePrice, houseTags, placeLine, veilText } from './houseFacts';
import { HouseRow, PriceLine, type RowUse } from './HouseRow';
import { HouseThumbnail, type Planned, Veil } from './HouseThumbnail';

type Props = RowUse & {
  item: RoomListRecord;
  /** The lease type of the list. Anything but RENT counts as for sale. */
  leaseTypeEnum?: LeaseType;
  actualUseEnum?: ActualUse;
  /** Passed on to the detail. */
  pageType?: string;
  /** Called on a tap, before the detail opens. */
  incident?: () => void;
  /** Set if the row is in a viewing plan. It leaves room for the broker's comment. */
  planned?: Planned;
};

/** A house to let or for sale. A tap opens its detail, unless there is an `onPress`. */
export function HouseListRow({
  item,
  leaseTypeEnum,
  actualUseEnum,
  pageType,
  incident,
  planned,
  ...use
}: Props) {
  const { data: person = {} } = usePerson();
  const veil = veilText(item, person);

  function open() {
    incident?.();
    const { detail } = leases[leaseTypeEnum === 'RENT' ? 'RENT' : 'SALE'];
    push(detail, { roomId: item.roomId, pageType });
  }

  return (
    <HouseRow
      thumbnail={
        <HouseThumbnail
          uri={item.imgUrl}
          video={item.hasVideo}
          tag={veil && !planned?.isWanted && <Veil>{veil}</Veil>}
          planned={planned}
        />
      }
      title={item.gardenName}
      area={areaText(item.coveredArea, 0)}
      wrapsArea={!!planned}
      lines={[placeLine(item, actualUseEnum), dateLine(item)]}
      tags={planned ? [] : houseTags(item, person)}
      price={<PriceLine {...housePrice(item, leaseTypeEnum)} />}
      {...use}
      onPress={use.onPress === undefined ? open : use.onPress}
    />
  );
}
