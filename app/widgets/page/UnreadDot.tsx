import { View, type ViewProps } from 'react-native';

import { colors } from '../../core/theme/theme';

/** A red dot on something new. One that lies beside its button has to be `accessible` by itself. */
export const UnreadDot = ({ style, ...props }: ViewProps) => (
  <View role="img" aria-label="未读" {...props} style={[dot, style]} />
);

const dot = { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.danger };
