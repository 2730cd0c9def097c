import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { isIOS } from '../../core/native/playedPhone';
import { IconFont } from '../../core/theme/IconFont';
import { colors, text } from '../../core/theme/theme';

type Props = Pick<TextInputProps, 'placeholder' | 'maxLength' | 'keyboardType' | 'autoComplete' | 'children'> & {
  value: string;
  onChange: (value: string) => void;
  /** Hides what is typed. With `canReveal` an eye shows it. */
  secret?: boolean;
  canReveal?: boolean;
};

/** One line of a sign-in, registration or password form. Keeps no blanks around what is typed. */
export function CredentialField({ value, onChange, secret = false, canReveal, children, ...input }: Props) {
  const [isHidden, setIsHidden] = useState(secret);

  return (
    <View style={styles.row}>
      <TextInput
        {...input}
        value={value}
        onChangeText={(typed) => onChange(typed.trim())}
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
      {!isIOS && !!value && <Icon name="guanbi" label="清空" onPress={() => onChange('')} />}
      {children}
    </View>
  );
}

const Icon = ({ name, label, onPress }: { name: string; label: string; onPress: () => void }) => (
  <Pressable role="button" accessibilityLabel={label} onPress={onPress} hitSlop={10}>
    <IconFont name={name} size={16} color={colors.faint} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: text.medium, color: colors.text },
});
