/*
 * Lists the rules of lead packages, with a carousel of adverts above them when there are some. The
 * rules are constants of the app, and a tap passes the whole rule to `BundledRuleDetail`, which
 * needs no request of its own. Adverts come from the server and may arrive after the rules are on
 * screen.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { AdvertCarousel } from '../../business/adverts/AdvertCarousel';
import { advertsAt } from '../../business/adverts/advertsAt';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { useRecord } from '../../widgets/details/useRecord';
import { clueRules } from './clueRules';

/** The rules of lead packages. Brokers who have none yet ("LIST") also see advertisements. */
export function ClueRuleContent({ entrance }: { entrance: 'LIST' | 'DETAIL' }) {
  // For DETAIL the second argument is `false` in place of the place to ask adverts for. The hook
  // itself runs for both entrances, as hooks must not be called conditionally.
  const adverts = listOf(
    useRecord(APIS.queryAdvertisement, entrance === 'LIST' && advertsAt('OPEN_PAGE'), 'post').record,
  );
  // Until there is an advert the carousel isn't rendered at all, so it leaves no blank strip of
  // 140 above the card.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {adverts.length > 0 && <AdvertCarousel avertList={adverts} height={140} margin={space.medium} />}
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          潜客包使用规则
        </Text>
        {clueRules.map((rule) => (
          <Pressable
            key={rule.name}
            role="button"
            onPress={() => push('BundledRuleDetail', { detail: rule })}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text style={styles.name}>{rule.name}</Text>
            <IconFont name="jiantou" size={12} color={colors.faint} />
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Rows have a minimum height rather than a fixed one, so a long name can wrap. The name takes the
 * free width and keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { gap: space.medium, paddingVertical: space.medium },
  card: {
    marginHorizontal: space.medium,
    paddingHorizontal: space.medium,
    paddingBottom: space.small,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  title: { paddingVertical: space.medium, fontSize: text.large, fontWeight: '600', color: colors.text },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: space.small,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
});
