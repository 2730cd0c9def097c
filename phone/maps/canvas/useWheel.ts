/*
 * Gives the map's view a ref and leaves the camera alone.
 */
import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

import type { CameraControl } from './useCamera';

export const useWheel = (_: CameraControl): RefObject<React.ComponentRef<typeof View> | null> => useRef(null);
