/*
 * Draws one text as a card with a copy button in its footer. The button hands the text to
 * copyText, and a usage point follows only if that call reports success.
 */
import { StyleSheet, Text, View } from 'react-native';

import { copyText } from '../../core/native/copyText';
import { colors, radius, space, text } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { AssistantQuotationRecord } from '../../domain/moments';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

/** A tap copies the whole text, even if only a part is visible. */
export function QuotationCell({ quotation }: { quotation: AssistantQuotationRecord }) {
  function copy() {
    // The message for a successful copy goes along with the text. A falsy result ends the function
    // here, so that failed copies aren't counted.
    if (!copyText(quotation.text, '已复制成功')) return;
    sendBuryingPointAndSave('MARKETING', 'FRIEND_ASSISTANT', 'COPY', { 文案id: quotation.id });
  }
  return (
    <View style={styles.card}>
      <Text numberOfLines={50} style={styles.text}>
        {quotation.text}
      </Text>
      <View style={styles.footer}>
        <ThemedButton type="text" onPress={copy}>
          复制
        </ThemedButton>
      </View>
    </View>
  );
}

/**
 * With 50 lines of 21 points and 12 points of padding above and below, a text takes up at most
 * 1074 points at the normal font scale.
 */
const styles = StyleSheet.create({
  card: {
    margin: space.tiny,
    marginBottom: space.small,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  text: { padding: 12, fontSize: text.normal, lineHeight: 21, color: colors.text },
  footer: {
    height: 36,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
});
