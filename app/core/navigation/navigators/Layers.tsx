import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../theme/theme';

type Props = { front: string; layers: { key: string; content: ReactNode }[] };

/** Screens that lie over each other, of which one is seen. */
export const Layers = ({ front, layers }: Props) =>
  layers.map(({ key, content }) => (
    <View key={key} aria-hidden={key !== front} style={[styles.layer, key !== front && styles.hidden]}>
      {content}
    </View>
  ));

export const LayersOverBar = ({ bar, ...layers }: Props & { bar: ReactNode }) => (
  <View style={styles.filling}>
    <View style={styles.filling}>
      <Layers {...layers} />
    </View>
    {bar}
  </View>
);

const styles = StyleSheet.create({
  filling: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: colors.page },
  hidden: { display: 'none' },
});
