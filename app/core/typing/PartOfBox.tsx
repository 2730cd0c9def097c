import type { RefObject } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { passedByTab } from '../native/mouse-and-keys/passedByTab';
import { keepingFocus } from './keepingFocus';
import type { TextEntryRef } from './TextEntry';

type Props = PressableProps & { box: RefObject<TextEntryRef | null> };

/** What stands beside the text in a box, such as its unit: a tap there goes to the box. Screen readers know only that. */
export const PartOfBox = ({ box, ...props }: Props) => (
  <Pressable
    accessible={false}
    focusable={false}
    importantForAccessibility="no"
    {...passedByTab}
    {...keepingFocus}
    onPress={() => box.current?.focus()}
    {...props}
  />
);
