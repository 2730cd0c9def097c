/*
 * Shows a house for sale that waits for a new broker, and lets him claim it. The button appears
 * only for those who hold the right. A tap asks for confirmation, then `send` makes the request,
 * with `onRefresh` as what to do once it is done. The state of the button comes from the same hook
 * as `send`, so the row keeps none of its own.
 */
import { StyleSheet, Text } from 'react-native';

import { useRights } from '../../../core/session/permissions';
import { colors, Primary } from '../../../core/theme/theme';
import { type ActualUse, actualUses } from '../../../domain/houses/houses';
import { houseName } from '../../../domain/houses/names';
import { areaText } from '../rows/houseFacts';
import { HouseRow } from '../rows/HouseRow';
import { HouseThumbnail } from '../rows/HouseThumbnail';
import { askToClaim } from './askToClaim';
import { ClaimButton } from './ClaimButton';
import { type ResignedHouse, resignedHouseLines } from './resignedHouse';
import { useClaimRequests } from './useClaimRequests';

type Props = {
  item: ResignedHouse;
  /** The use that the list is about. */
  pageKey?: ActualUse;
  /** Loads the list again. */
  onRefresh: () => void;
};

/** A house for sale whose broker has left. Whoever may claim such houses gets a button. */
export function SaleClaimRoomRow({ item, pageKey, onRefresh }: Props) {
  // Decides about the button alone. Without the right the row still shows the house.
  const rights = useRights();
  const { send, stateOf } = useClaimRequests({ mayRetry: true });

  async function claim() {
    if (!(await askToClaim())) return;
    await send({
      path: '/security/room/saleRoom/claimRoom',
      body: { id: item.roomId, claimType: 2 },
      done: '认领成功',
      failed: '认领失败',
      onDone: onRefresh,
    });
  }

  // `stateOf` gets the `roomId` that the request sends as `id`, which ties the button to its own
  // request. Without a unit price the text is just "元/平米", while a price of 0 stays "0元/平米".
  return (
    <HouseRow
      thumbnail={<HouseThumbnail uri={item.imgUrl} tag={<UseTag use={item.actualUseEnum} />} />}
      title={houseName(item)}
      area={areaText(item.coveredArea)}
      lines={resignedHouseLines(item, pageKey)}
      price={<Text style={styles.price}>{`${item.unitPrice ?? ''}元/平米`}</Text>}
      action={
        rights.holds('KIV_SLAE_ROOM_CLAIM') && (
          <ClaimButton {...stateOf(item.roomId)} onPress={() => void claim()} />
        )
      }
    />
  );
}

/**
 * The check with `in` covers houses whose use is missing or unknown: they get no tag instead of an
 * empty one.
 */
const UseTag = ({ use }: { use: ActualUse }) =>
  use in tints && <Text style={[styles.tag, { backgroundColor: tints[use] }]}>{actualUses[use]}</Text>;

/**
 * The type demands a colour for each `ActualUse`, so a new use won't compile without one. `SHOP`
 * and `LIVINGBUILDING` share theirs and differ only in the text of the tag.
 */
const tints: Record<ActualUse, string> = {
  BUILDING: '#4DAA63',
  SHOP: '#F4712F',
  FACTORY: '#EA6A59',
  LIVINGBUILDING: '#F4712F',
};

/**
 * Only the lower right corner of the tag is round, and `overflow` makes iOS clip the background to
 * it.
 */
const styles = StyleSheet.create({
  price: { fontSize: 11, lineHeight: 22, color: Primary.secondary },
  tag: {
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderBottomRightRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: colors.surface,
  },
});
