/*
 * Draws one visitor as a card that serves two lists. With onMore it gets a menu button and may
 * show an unread dot, as in VisitorList. With isTicked it becomes a checkbox, as in BatchList.
 * What a tap does is up to the parent.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import { formatDate } from '../../../core/time/dates';
import type { VisitorRecord } from '../../../domain/leads/visitors';
import { UnreadDot } from '../../../widgets/page/UnreadDot';
import { VisitorHead } from '../VisitorHead';

type Props = {
  visitor: VisitorRecord;
  onPress: () => void;
  /** Opens the actions for the visitor. */
  onMore?: () => void;
  /** Shows a tick instead of the actions. */
  isTicked?: boolean;
};

/**
 * The menu button is a sibling of the card and lies on top of it, so tapping it does not also
 * trigger onPress. The dot needs read to be exactly false, so a visitor without that field is not
 * marked as new.
 */
export function VisitorRow({ visitor, onPress, onMore, isTicked }: Props) {
  const { visitorName, interactCount, updateTime, read } = visitor;
  // False and undefined differ here: false draws an empty box, while undefined means that the row
  // cannot be ticked at all.
  const hasTick = isTicked !== undefined;
  return (
    <View>
      <Pressable
        role={hasTick ? 'checkbox' : 'button'}
        aria-checked={isTicked}
        accessibilityLabel={visitorName}
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {hasTick && (
          <IconFont
            name={isTicked ? 'xuanzhong21' : 'kuangxuan'}
            size={18}
            color={isTicked ? colors.active : colors.prompt}
            style={styles.tick}
          />
        )}
        <VisitorHead visitor={visitor} hasMenu={!!onMore}>
          <View style={styles.foot}>
            <Text style={styles.small}>{`${interactCount ?? 0}次互动`}</Text>
            <Text style={styles.small}>{updateTime ? formatDate(updateTime, 'yyyy/MM/dd hh:mm') : ''}</Text>
          </View>
        </VisitorHead>
      </Pressable>
      {onMore && (
        <Pressable
          role="button"
          accessibilityLabel="更多操作"
          hitSlop={8}
          onPress={onMore}
          style={styles.more}
        >
          <IconFont name="gengduo2" size={18} color={colors.faint} />
        </Pressable>
      )}
      {onMore && read === false && <UnreadDot accessible style={styles.unread} />}
    </View>
  );
}

/**
 * The menu button and the dot are placed from the edge of the outer View, which includes the
 * card's margin. The dot lies 6 above and 3 to the right of the button's corner, so the two have
 * to be moved together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: space.medium,
    marginBottom: 10,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  pressed: { backgroundColor: '#F9FAFC' },
  tick: { alignSelf: 'center' },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 2 },
  small: { fontSize: text.small, lineHeight: 18, color: colors.muted },
  more: {
    position: 'absolute',
    top: 12,
    right: 24,
    width: 28,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  unread: { position: 'absolute', top: 6, right: 21 },
});
