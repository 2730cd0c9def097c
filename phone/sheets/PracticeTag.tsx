import { StyleSheet, Text } from 'react-native';

import { radius, text } from '../../app/core/theme/theme';

/** Marks dialogs that stand in for a service that this build doesn't have. */
export const PracticeTag = () => <Text style={styles.tag}>练习版</Text>;

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 6,
    borderRadius: radius.small,
    overflow: 'hidden',
    fontSize: text.small,
    lineHeight: 18,
    color: '#8a5a00',
    backgroundColor: '#fff3d6',
  },
});
