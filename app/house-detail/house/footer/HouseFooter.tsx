/*
 * Draws the bar at the bottom of the house page. footerEntries says which entries apply and in
 * what order, footerActs supplies their looks and actions, and HouseFooter joins the two: the
 * first two entries go into the bar, the others into MoreEntries. Each action runs through
 * useWork. A finished praise comes back through onPraised, which closes the box and changes the
 * house on the page.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContactButton } from '../../../business/houses/contact/ContactButton';
import { houseContacts } from '../../../business/houses/contact/contactSource';
import { houseMedia } from '../../../business/houses/detail/houseMedia';
import { mayRemoveFavourite } from '../../../business/houses/favourites/mayRemoveFavourite';
import { useFavourite } from '../../../business/houses/favourites/useFavourite';
import { push } from '../../../core/navigation/navigation';
import { colors, space } from '../../../core/theme/theme';
import { useWork } from '../../../core/useWork';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { BarButton } from '../../../widgets/details/BarButton';
import { FooterItem } from '../../../widgets/details/FooterItem';
import { useHouseCase } from '../useHouseCase';
import { footerActs } from './footerActs';
import { footerEntries } from './footerRules';
import { MoreEntries } from './MoreEntries';

/**
 * Exported because HouseDetails passes it to NextFrame around the footer. The bar uses the same
 * value, so the two can't drift apart.
 */
export const FOOTER_HEIGHT = 64;

type Props = {
  house: RoomRecord;
  /** Shows changes at once, before the house is loaded again. */
  onChange: (changes: Partial<RoomRecord>) => void;
};

/** The bar for the first actions, and "更多" for the others. */
export function HouseFooter({ house, onChange }: Props) {
  // Only the action editClosed uses this key, to let the form close this detail.
  const { key: routeKey } = useRoute();
  const { houseCase } = useHouseCase(house);
  const favourite = useFavourite(house.leaseTypeEnum, house.roomId, () =>
    mayRemoveFavourite(house.leaseTypeEnum, house.extranetId),
  );
  const work = useWork();
  const [isMoreOpen, setIsMoreOpen] = useState(false);

  // Only pictures count here, as in HouseMedia, so a house with nothing but videos is treated as
  // having none.
  const hasPictures = !!houseMedia(house, houseCase.personId).roomImages.length;
  const footerCase = { ...houseCase, hasPictures };
  const acts = footerActs({
    footerCase,
    routeKey,
    favourite,
    // The new mark is the opposite of the one in the house that the action was made for, which is
    // also what praise has sent.
    onPraised() {
      setIsMoreOpen(false);
      onChange({ goodRoom: !house.goodRoom });
    },
  });
  // acts has something for each possible entry. The list from footerEntries alone decides what is
  // shown and in which order.
  const items = footerEntries(footerCase).map((entry) => ({ ...acts[entry], entry }));
  // With 5 entries, 2 stand in the bar and 3 in the box. If a change of the house leaves only 2,
  // the box disappears even though isMoreOpen may still be true.
  const hasMore = items.length > 2;
  // The async wrapper turns the result of plain actions into a promise too, and an error thrown by
  // one into a rejection. The entry goes along as the second argument of work.
  const draw = ({ entry, act, ...look }: (typeof items)[number]) => (
    <FooterItem key={entry} {...look} onPress={() => work(async (here) => act(here), entry)} />
  );

  return (
    <View style={styles.bar}>
      {hasMore && isMoreOpen && (
        <MoreEntries onClose={() => setIsMoreOpen(false)}>{items.slice(2).map(draw)}</MoreEntries>
      )}
      {items.length > 0 && (
        <View style={styles.entries}>
          {hasMore && (
            <FooterItem
              label="更多"
              icon="gengduo3"
              isOpen={isMoreOpen}
              onPress={() => setIsMoreOpen(!isMoreOpen)}
            />
          )}
          {items.slice(0, 2).map(draw)}
        </View>
      )}
      <View style={styles.buttons}>
        <BarButton label="写跟进" color="#59BFEE" onPress={() => openFollowUps(house)} />
        {houseCase.holds('ROOM_CALL') && <ContactButton source={houseContacts(house)} label="联系房源" />}
      </View>
    </View>
  );
}

const openFollowUps = (house: RoomRecord) =>
  push('houseFollow', {
    roomId: house.roomId,
    roomNo: house.roomNo,
    expandId: house.expandId,
    dutyMaintainerVOS: house.dutyMaintainerVOS,
    autoFocus: true,
  });

/**
 * The entries and the buttons share the width 2 to 3. Without entries their View isn't drawn, and
 * the buttons take it all.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    height: FOOTER_HEIGHT,
    paddingHorizontal: 10,
    backgroundColor: colors.surface,
  },
  entries: { flex: 2, flexDirection: 'row', justifyContent: 'space-around' },
  buttons: { flex: 3, flexDirection: 'row', overflow: 'hidden', borderRadius: 4 },
});
