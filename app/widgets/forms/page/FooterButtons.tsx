import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ThemedButton } from '../../buttons/ThemedButton';
import { FormStyles } from '../FormStyles';

export type FooterButton = {
  text: string;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** Says that something is still missing. A tap then tells what. */
  isFaint?: boolean;
  /** Less prominent than the main one. */
  isMinor?: boolean;
};

type Props = {
  buttons: readonly FooterButton[];
  /** Stands before the buttons. */
  children?: ReactNode;
};

/** The buttons at the foot of a page, one or two side by side. */
export const FooterButtons = ({ buttons, children }: Props) => (
  <View style={FormStyles.footerContent}>
    {children}
    {buttons.map(({ text, onPress, loading, disabled, isFaint, isMinor }) => (
      <ThemedButton
        key={text}
        type="highlight"
        radius
        loading={loading}
        disabled={disabled}
        style={[
          isMinor ? FormStyles.prevBtn : FormStyles.footerBtn,
          (disabled || isFaint) && FormStyles.disabledBtn,
        ]}
        fontStyle={isMinor && !disabled && FormStyles.prevBtnText}
        onPress={onPress}
      >
        {text}
      </ThemedButton>
    ))}
  </View>
);
