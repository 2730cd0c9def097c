/*
 * Offers a way from one house list to the others. The entries of the lease type are narrowed to
 * those that the broker has the right to see, without the present screen. None left means no
 * button, a single one is opened directly by the button, and several open a popover. Counts come
 * from the theme and appear on the button and in the popover.
 */
import { useRoute } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useRights } from '../core/session/permissions';
import { IconFont } from '../core/theme/IconFont';
import { colors } from '../core/theme/theme';
import { ThemeContext } from '../core/theme/ThemeContext';
import type { HouseLease } from '../domain/houses/houses';
import { OptionPopover } from '../widgets/dialogs/options/OptionPopover';
import { CountBadge } from '../widgets/page/CountBadge';
import { houseMenu } from './menuEntries';

/** A menu of the other lists that the broker may see, with the number of houses to claim in each. */
export function HouseMenu({ leaseType }: { leaseType: HouseLease }) {
  const route = useRoute();
  const rights = useRights();
  const theme = useContext(ThemeContext);
  const [isOpen, setIsOpen] = useState(false);

  // A theme may come without `badges`. The empty object then makes each lookup below give
  // undefined instead of failing.
  const badges = ('badges' in theme && theme.badges) || {};
  // `value` serves both as the route name, by which the present list is left out, and as the key
  // into `badges`.
  const entries = houseMenu[leaseType].filter(
    ({ value, right }) => value !== route.name && rights.holds(right),
  );
  // `second` mainly tells whether there is a choice. Three permitted entries, one of them the
  // present screen, leave two and so a menu.
  const [first, second] = entries;
  if (!first) return null;
  // A count of 0 is as good as none: with counts 0 and 3 the second one makes this true. Several
  // entries then show just a dot, a single one its number.
  const isCounted = entries.some(({ value }) => badges[value]);

  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={second ? '更多房源' : first.label}
        hitSlop={8}
        style={styles.button}
        onPress={second ? () => setIsOpen(true) : first.open}
      >
        <IconFont name={second ? 'gengduo1' : first.icon} size={20} color={colors.text} />
        {isCounted && second && <View style={styles.dot} />}
        {isCounted && !second && (
          <CountBadge top={4} right={2}>
            {badges[first.value]}
          </CountBadge>
        )}
      </Pressable>
      <OptionPopover
        visible={isOpen}
        position={{ right: 10, top: 44 }}
        dataSource={entries.map((entry) => ({ ...entry, count: badges[entry.value] }))}
        onClose={() => setIsOpen(false)}
        onPress={({ open }) => open()}
      />
    </>
  );
}

/**
 * An icon 20 wide in a button of 44 leaves 12 on each side, which is what the negative margin
 * takes back.
 */
const styles = StyleSheet.create({
  // Larger than its icon, so that it is easy to hit. The icon still ends at the page's margin.
  button: { width: 44, height: 40, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.danger,
  },
});
