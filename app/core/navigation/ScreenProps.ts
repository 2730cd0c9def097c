/*
 * Types a screen's props by its route name in `Routes`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { RouteName, Routes } from './navigation';

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<Routes, Name>;
