import type { ComponentProps } from 'react';
import type { ScrollView } from 'react-native';

/** Phones other than an iPhone see to it by themselves. */
export const useBoxInSight = (props: ComponentProps<typeof ScrollView>) => props;
