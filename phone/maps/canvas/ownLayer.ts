import type { ViewStyle } from 'react-native';

/** Makes a browser move the finished drawing, where it would otherwise draw it anew for each frame. */
export const ownLayer = { willChange: 'transform' } as ViewStyle;
