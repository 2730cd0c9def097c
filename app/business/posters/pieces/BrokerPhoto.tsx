/*
 * Draws a round picture by setting the radius to half the size, and falls back to a bundled avatar
 * for an empty url.
 */
import type { ImageStyle, StyleProp } from 'react-native';

import { PosterPicture } from '../PosterPicture';

type Props = { url: string; size: number; style?: StyleProp<ImageStyle> };

export const BrokerPhoto = ({ url, size, style }: Props) => (
  <PosterPicture
    source={url || require('../../../assets/img/me/avatar.png')}
    size="240x240"
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
  />
);
