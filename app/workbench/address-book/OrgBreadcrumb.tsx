/*
 * Draws a path of units as one strip that scrolls sideways, in which all but the last unit are
 * buttons. It keeps no state of its own: a tap hands the unit to `onChange`, the parent passes a
 * new `navList`, and the strip scrolls to its end when the content changes size.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import type { OrgNode } from '../../domain/persons/organisation';

type Props = {
  /** From the company down to the unit on screen. */
  navList: readonly OrgNode[];
  /**
   * Not called for the last unit, which is already on screen.
   */
  onChange: (unit: OrgNode) => void;
};

/** The path to the unit on screen. A tap goes back up. */
export function OrgBreadcrumb({ navList, onChange }: Props) {
  const strip = useRef<React.ComponentRef<typeof ScrollView>>(null);
  // With three units this is 2, so 0 and 1 become buttons and 2 plain text. An empty path gives -1
  // and draws no units.
  const last = navList.length - 1;
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        // The end of the path must be visible.
        onContentSizeChange={() => strip.current?.scrollToEnd()}
        contentContainerStyle={styles.way}
      >
        {navList.map((unit, index) =>
          index < last ? (
            <Pressable key={unit.id} role="button" onPress={() => onChange(unit)} style={styles.unit}>
              <Text style={styles.link}>{unit.name}</Text>
              <Text style={styles.arrow}>{'>'}</Text>
            </Pressable>
          ) : (
            <Text key={unit.id} style={styles.here}>
              {unit.name}
            </Text>
          ),
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 10, borderBottomColor: colors.page },
  way: { height: 40, alignItems: 'center', paddingHorizontal: space.medium },
  unit: { height: 40, flexDirection: 'row', alignItems: 'center' },
  link: { fontSize: text.normal, color: colors.active },
  arrow: { marginHorizontal: 8, fontSize: text.normal, color: colors.faint },
  here: { fontSize: text.normal, color: colors.faint },
});
