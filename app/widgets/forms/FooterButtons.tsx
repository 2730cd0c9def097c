import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ThemedButton } from '../buttons/ThemedButton';
import { FormStyles } from './FormStyles';

export type FooterButton = {
  text: string;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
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
    {buttons.map(({ text, onPress, loading, disabled, isMinor }) => (
      <ThemedButton
        key={text}
        type="highlight"
        radius
        loading={loading}
        disabled={disabled}
        style={[isMinor ? FormStyles.prevBtn : FormStyles.footerBtn, disabled && FormStyles.disabledBtn]}
        fontStyle={isMinor && !disabled && FormStyles.prevBtnText}
        onPress={onPress}
      >
        {text}
      </ThemedButton>
    ))}
  </View>
);
