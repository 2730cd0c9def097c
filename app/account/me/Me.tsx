/*
 * Shows the broker's own tab: his profile, a menu cut to his rights, the hotline and a popover for
 * changing position. `popoverTop` is both the switch and the place of that popover: undefined
 * means closed, a number is its distance from the top. Choosing a position runs through
 * `useChange`, and the popover closes when the change is done. Menu entries come from a list and
 * may return work, which then runs with the busy state.
 */
import { useEffect } from 'react';
import { type GestureResponderEvent, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { push } from '../../core/navigation/navigation';
import { refreshBusinessCard } from '../../core/session/businessCard';
import { useRights } from '../../core/session/permissions';
import { usePerson } from '../../core/session/person';
import { settings } from '../../core/settings';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import { toastFailure } from '../../core/toast';
import { formatOnlineNumber } from '../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { PositionLink } from '../../domain/persons/persons';
import { Backdrop } from '../../widgets/dialogs/windows/Backdrop';
import { useChange } from '../../widgets/changes/useChange';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { PullToRefresh } from '../../widgets/lists/pulling/PullToRefresh';
import { useUntilLeft } from '../../widgets/page/front/useUntilLeft';
import { changeOfPosition, otherPositions } from './changeOfPosition';
import { dialHotline } from './dialHotline';
import { entries, type Entry } from './entries';
import { MenuCard, MenuRow } from './MenuRow';
import { PositionPopover } from './PositionPopover';
import { ProfileHead } from './ProfileHead';
import { useCoinBalance } from './useCoinBalance';

export function Me() {
  const { data: known } = usePerson();
  // Until the person is known, the page draws with an empty one, so what it is handed to must cope
  // with missing fields.
  const person = known ?? {};
  // Runs again whenever `usePerson` gives another object, even with the same id, and so also after
  // a change of position. Without an id there is nothing to refresh.
  useEffect(() => {
    if (known?.id) void refreshBusinessCard(known);
  }, [known]);

  const { top } = useSafeAreaInsets();
  const rights = useRights();
  const coins = useCoinBalance();
  const positions = otherPositions(person);
  const [popoverTop, setPopoverTop] = useUntilLeft<number | undefined>(undefined);
  const { whileBusy } = useBusy();
  const change = useChange();

  const closePopover = () => setPopoverTop(undefined);
  // The back key closes the popover instead of leaving the tab. The last argument keeps the
  // handler off while the popover is closed, so back then works as usual.
  useHardwareBack(() => {
    closePopover();
    return true;
  }, popoverTop !== undefined);
  // Opens just below the finger: a tap at 130 gives 142. If the event has no position, or 0, the
  // popover goes to 80.
  const openPopover = ({ nativeEvent: { pageY } }: GestureResponderEvent) =>
    setPopoverTop(pageY ? pageY + 12 : 80);
  // `onDone` stands after the spread so that it wins over one from `changeOfPosition`. It runs
  // only on success, so a refused change leaves the popover open.
  const take = (position: PositionLink) =>
    void change({ ...changeOfPosition(position), onDone: closePopover });

  // Usage is recorded before the entry opens, so it counts even when the work fails. An entry that
  // merely opens a page returns nothing and needs no busy state; a failure of returned work ends
  // in a toast.
  function follow({ usage, open }: Entry) {
    if (usage) sendBuryingPointAndSave(...usage);
    const work = open(person);
    if (work) whileBusy(work).catch(toastFailure);
  }

  return (
    <View style={styles.page}>
      <View style={[styles.sky, { height: top + 1 }]} />
      <Image source={require('../../assets/img/me/background.png')} style={[styles.city, { top }]} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingTop: top + 40 }]}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh refreshing={coins.isPulled} onRefresh={coins.pull} />}
      >
        <ProfileHead
          person={person}
          canChange={positions.length > 0}
          isChanging={popoverTop !== undefined}
          onPress={popoverTop === undefined ? openPopover : closePopover}
        />
        <MenuCard>
          <MenuRow
            icon="velmorabi"
            label="Velmora币"
            detail={coins.balanceSum}
            onPress={() => push('Coin')}
          />
          {entries
            .filter(({ right }) => !right || rights.holds(right))
            .map((entry) => (
              <MenuRow
                key={entry.label}
                icon={entry.icon}
                label={entry.label}
                onPress={() => follow(entry)}
              />
            ))}
          <Pressable role="button" onPress={dialHotline} style={styles.hotline}>
            <Text style={styles.hotlineText}>{'服务支持热线 ' + formatOnlineNumber(settings.hotline)}</Text>
          </Pressable>
        </MenuCard>
      </ScrollView>
      {popoverTop !== undefined && (
        <>
          <Backdrop isDark={false} onPress={closePopover} />
          <PositionPopover positions={positions} top={popoverTop} onChoose={take} />
        </>
      )}
    </View>
  );
}

/**
 * The sky ends one unit below the top inset, where the picture begins, so no gap can show between
 * them. The picture takes its height from the ratio: 230 on a screen 375 wide. The content starts
 * 40 below the inset and scrolls over both.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  // Continues the picture under the phone's status bar, in the colour of its top.
  sky: {
    position: 'absolute',
    width: '100%',
    backgroundColor: '#CFDFFD',
  },
  city: {
    position: 'absolute',
    width: '100%',
    height: 'auto',
    aspectRatio: 375 / 230,
  },
  content: { gap: 28, padding: space.medium },
  hotline: { height: 52, alignItems: 'center', justifyContent: 'center' },
  hotlineText: { fontSize: text.small, color: colors.muted },
});
