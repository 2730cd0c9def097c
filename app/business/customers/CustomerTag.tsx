/*
 * Draws a small coloured label, or nothing at all if there is no text for it.
 */
import { StyleSheet, Text } from 'react-native';

import { radius } from '../../core/theme/theme';

const tones = {
  blue: { color: '#376DEA', backgroundColor: '#EFF2FA' },
  green: { color: '#1FA62F', backgroundColor: '#F0FAF1' },
  grey: { color: '#808080', backgroundColor: '#F1F2F5' },
  red: { color: '#FB4141', backgroundColor: '#FAF0F0' },
  orange: { color: '#EA6B0B', backgroundColor: '#FAF1EA' },
};

/**
 * Null, false and an empty string are allowed, so callers can pass an optional text without
 * checking it first. A new entry in `tones` becomes a valid tone by itself.
 */
type Props = { tone: keyof typeof tones; children?: string | null | false };

/** A short text beside a customer's name. */
export const CustomerTag = ({ tone, children }: Props) =>
  !!children && <Text style={[styles.tag, tones[tone]]}>{children}</Text>;

const styles = StyleSheet.create({
  tag: {
    flexShrink: 0,
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: radius.small / 2,
    fontSize: 11,
    lineHeight: 18,
  },
});
