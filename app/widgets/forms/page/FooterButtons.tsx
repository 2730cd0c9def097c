import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ThemedButton } from '../../buttons/ThemedButton';
import { FormStyles } from '../FormStyles';

export type FooterButton = {
  text: string;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** Pale, since something is still missing. It can be tapped to find out what. */
  isFaint?: boolean;
  /** Outlined, beside a more important button. */
  isMinor?: boolean;
  /** Grey, for refusing what the other button accepts. */
  isRefusal?: boolean;
  /** By default the app's blue. */
  color?: string;
};

type Props = {
  buttons: readonly FooterButton[];
  /** Shown before the buttons. */
  children?: ReactNode;
};

/** One or two buttons at the foot of a page. */
export const FooterButtons = ({ buttons, children }: Props) => (
  <View style={FormStyles.footerContent}>
    {children}
    {buttons.map(({ text, onPress, loading, ...button }) => (
      <ThemedButton
        key={text}
        type="highlight"
        radius
        loading={loading}
        disabled={button.disabled}
        {...lookOf(button)}
        onPress={onPress}
      >
        {text}
      </ThemedButton>
    ))}
  </View>
);

function lookOf({ disabled, isFaint, isMinor, isRefusal, color }: Omit<FooterButton, 'text' | 'onPress'>) {
  const box = isRefusal ? FormStyles.greyBtn : isMinor ? FormStyles.prevBtn : FormStyles.footerBtn;
  if (disabled) return { style: [box, FormStyles.disabledBtn] };
  if (isFaint) return { style: [box, FormStyles.faintBtn], fontStyle: FormStyles.faintBtnText };
  return {
    style: [box, !!color && { borderColor: color, backgroundColor: color }],
    fontStyle: isRefusal ? FormStyles.greyBtnText : isMinor && FormStyles.prevBtnText,
  };
}
