import { StyleSheet } from 'react-native';

import { colors, radius, space } from '../../../core/theme/theme';

export const tileStyles = StyleSheet.create({
  // Three in a row, at any width of the grid.
  column: { width: '33.33%', padding: 5, gap: space.tiny },
  tile: {
    aspectRatio: 105 / 80,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
});
