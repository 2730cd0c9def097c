import { StyleSheet, View } from 'react-native';

import { colors } from './theme';

/** A switch to look at, the same on every phone. The caller puts it into something that can be pressed. */
export const SwitchFace = ({ isOn, height = 26 }: { isOn: boolean; height?: number }) => (
  <View style={[styles.track, { width: height * 1.7, height, borderRadius: height / 2 }, isOn && styles.on]}>
    <View style={[styles.knob, { width: height - 4, height: height - 4, borderRadius: height / 2 }]} />
  </View>
);

const styles = StyleSheet.create({
  track: { padding: 2, backgroundColor: '#D5D9E2' },
  on: { alignItems: 'flex-end', backgroundColor: colors.active },
  knob: { backgroundColor: colors.surface },
});
