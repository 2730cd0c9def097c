import { View } from 'react-native';

import { ThemedButton } from '../buttons/ThemedButton';
import { FormStyles } from './FormStyles';

export type FooterButton = {
  text: string;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** Stands back beside the main one. */
  isMinor?: boolean;
};

/** The buttons at the foot of a page, one or two side by side. */
export const FooterButtons = ({ buttons }: { buttons: readonly FooterButton[] }) => (
  <View style={FormStyles.footerContent}>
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
