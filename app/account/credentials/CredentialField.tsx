/*
 * Draws one input of the credential forms, with its frame, an optional eye and a button that
 * empties it. The text belongs to the parent and passes through `value` and `onChange`. Only focus
 * and visibility are kept here, so neither survives unmounting.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { passedByTab } from '../../core/native/mouse-and-keys/passedByTab';
import { isIOS } from '../../core/native/platform';
import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors, radius, space, text } from '../../core/theme/theme';
import { keepingFocus } from '../../core/typing/keepingFocus';
import { TextEntry, type TextEntryProps } from '../../core/typing/TextEntry';

/**
 * What callers may hand on to `TextEntry`. The component sets the other properties it needs
 * itself.
 */
type Shared =
  'placeholder' | 'clean' | 'maxLength' | 'keyboardType' | 'autoComplete' | 'onSubmitEditing' | 'children';
type Props = Pick<TextEntryProps, Shared> & {
  value: string;
  onChange: (value: string) => void;
  /** Hides the text. With `canReveal` an eye shows it. */
  secret?: boolean;
  /**
   * Without this a secret text stays hidden, as nothing else changes the visibility.
   */
  canReveal?: boolean;
};

/**
 * Only a default: the caller's `clean` is spread after it and replaces it, so a cleaner of one's
 * own has to trim as well.
 */
const trimmed = (typed: string) => typed.trim();

/** By default it removes blanks around the typed text. */
export function CredentialField({ value, onChange, secret = false, canReveal, children, ...input }: Props) {
  // `secret` is read for the first render only. Changing it later neither hides nor shows the
  // text.
  const [isHidden, setIsHidden] = useState(secret);
  const [isFocused, setIsFocused] = useState(false);

  // iOS draws its own clear button through `clearButtonMode`, so the icon 清空 is left to the other
  // platforms and appears once there is text.
  return (
    <View style={[styles.row, isFocused && styles.focused]}>
      <TextEntry
        clean={trimmed}
        {...input}
        value={value}
        onChangeText={onChange}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        secureTextEntry={isHidden}
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="while-editing"
        placeholderTextColor={colors.faint}
        style={styles.input}
        accessibilityLabel={input.placeholder}
      />
      {canReveal && (
        <Icon
          name={isHidden ? 'biyan' : 'zhengyan'}
          label={isHidden ? '显示密码' : '隐藏密码'}
          onPress={() => setIsHidden(!isHidden)}
        />
      )}
      {!isIOS && !!value && (
        <Icon
          name="guanbi"
          label="清空"
          onPress={() => onChange('')}
          {...passedByTab}
          {...(isFocused && keepingFocus)}
        />
      )}
      {children}
    </View>
  );
}

/**
 * `tabIndex` is here for the clear icon, which the Tab key passes by.
 */
type IconProps = { name: IconName; label: string; onPress: () => void; tabIndex?: -1 };

const Icon = ({ name, label, ...press }: IconProps) => (
  <Pressable role="button" accessibilityLabel={label} hitSlop={10} {...press}>
    <IconFont name={name} size={16} color={colors.faint} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: 52,
    paddingHorizontal: space.medium,
    borderWidth: 1,
    borderColor: colors.field,
    borderRadius: radius.large,
    backgroundColor: colors.field,
  },
  focused: { borderColor: colors.active, backgroundColor: colors.surface },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: text.medium, color: colors.text, outlineWidth: 0 },
});
