/*
 * Draws up to three lines of a follow-up and its time, with the media links below the Pressable
 * rather than inside it, so that a tap on a link doesn't run `onPress` too.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import type { OrderFollowRecord } from '../../../domain/customers/customerOrder';
import { FollowMediaLinks, mediaOf } from './FollowMediaLinks';

/**
 * Without `onPress` the text is disabled and gets no role, so it isn't announced as a button.
 */
type Props = { followUp: OrderFollowRecord; onPress?: () => void };

export const LastFollowUp = ({ followUp, onPress }: Props) => (
  <View style={styles.box}>
    <Pressable role={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.texts}>
      <Text numberOfLines={3} style={styles.text}>
        {followUp.followInfo}
      </Text>
      <Text style={styles.time}>跟进时间：{followUp.createTimeDesc}</Text>
    </Pressable>
    <FollowMediaLinks {...mediaOf(followUp.accessoryList)} />
  </View>
);

/**
 * The negative margin of `texts` cancels its padding, so the words stay in place. The padding also
 * fills the `gap` of the box: the area for taps ends where the links begin.
 */
const styles = StyleSheet.create({
  box: {
    gap: space.small,
    marginTop: space.tiny,
    marginHorizontal: space.medium,
    padding: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  // Taps on the edge of the box count, too.
  texts: { gap: space.tiny, margin: -space.small, padding: space.small },
  text: { fontSize: 13, lineHeight: 18, color: colors.text },
  time: { fontSize: text.small, color: colors.faint },
});
