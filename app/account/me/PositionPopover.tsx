import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, shadow, text } from '../../core/theme/theme';
import type { PositionLink } from '../../domain/persons/persons';
import { positionText } from './changePosition';

type Props = { positions: PositionLink[]; top: number; onChoose: (position: PositionLink) => void };

/** The positions that the broker can change to, shown where he has tapped. */
export const PositionPopover = ({ positions, top, onChoose }: Props) => (
  <View style={[styles.place, { top }]}>
    <View style={styles.pointer} />
    <ScrollView style={styles.box} bounces={false}>
      {positions.map((position, index) => (
        <Fragment key={position.id}>
          {index > 0 && <View style={styles.line} />}
          <Pressable
            role="menuitem"
            onPress={() => onChoose(position)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text style={styles.label}>{positionText(position)}</Text>
          </Pressable>
        </Fragment>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 87.5, width: 200 },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 20,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.surface,
  },
  box: {
    maxHeight: 320,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  row: { minHeight: 48, justifyContent: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  pressed: { backgroundColor: colors.page },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: 16, backgroundColor: colors.line },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.text },
});
