/*
 * Lets the broker pick one lead out of a package. The package is loaded by its id, each of its
 * leads becomes a row, and a tapped lead goes to answer, which has a check to run on it.
 * leadObjection decides twice about a lead: while drawing, to mark the refused ones, and again at
 * the tap.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../core/theme/theme';
import { useNow } from '../../core/time/useNow';
import type { LeadPackageRecord } from '../../domain/leads/packageLeads';
import { useRecord } from '../../widgets/details/useRecord';
import { PullToRefresh } from '../../widgets/lists/pulling/PullToRefresh';
import { useOnReturn } from '../../widgets/page/front/useOnReturn';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { LeadRow } from './LeadRow';
import { leadObjection } from './leadObjection';

export function SelectClue({ route: { params } }: ScreenProps<'SelectClue'>) {
  // packgeDetail gives just the id to load, and what is shown comes from the loaded record.
  // clueManagementId marks the lead that was chosen before.
  const { clueManagementId, packgeDetail } = params;
  const bought = useRecord(APIS.selectPackageDetail, { id: packgeDetail.orderPackageRelationId });
  // In the package's own view, which the head opens, he may have called a lead.
  useOnReturn(bought.retry);
  // Takes the time of the tap and not now, which is as old as the last render. A lead can be
  // refused by then although its mark doesn't show it yet.
  const answer = usePickerAnswer(params.event, { check: async (lead) => leadObjection(lead, Date.now()) });
  const now = useNow();
  // While there is no record the page shows a status instead. An empty answer without a status
  // reads as no data and offers no retry, while a status does.
  const { record } = bought;

  // A record without a list of leads still shows its head, with no rows under it.
  return (
    <Page title="选择线索" background="#f6f8fb">
      {record ? (
        <ScrollView
          refreshControl={<PullToRefresh refreshing={bought.isPulled} onRefresh={bought.pull} />}
          contentContainerStyle={styles.page}
        >
          <View style={styles.card}>
            <Head {...record} />
            {(record.clueManagementModelList ?? []).map((lead) => (
              <LeadRow
                key={lead.id}
                lead={lead}
                isChosen={lead.id === clueManagementId}
                isRefused={!!leadObjection(lead, now)}
                onChoose={() => void answer(lead)}
              />
            ))}
          </View>
        </ScrollView>
      ) : (
        <StatusView
          loading={bought.isLoading}
          status={bought.status || 'no-data-found'}
          onRetry={bought.status ? bought.retry : undefined}
        />
      )}
    </Page>
  );
}

/**
 * Gets the fields of the record as props. The id is renamed because the route it opens expects it
 * as detail. Missing counts show as 0, so 3 pushed leads of an unknown total read 已推送3/0.
 */
const Head = ({ orderPackageRelationId: detail, regionName, name, ...counts }: LeadPackageRecord) => (
  <LinearGradient
    colors={['#E4EDFF', '#F7FAFF']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.head}
  >
    <Text style={styles.region}>{regionName}</Text>
    <Pressable role="button" onPress={() => push('BundledCluesDetail', { detail })} style={styles.title}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <IconFont name="jiantou" size={10} color={colors.text} />
    </Pressable>
    <Text style={styles.amount}>{`已推送${counts.pushClueMount ?? 0}/${counts.customersQuantity ?? 0}`}</Text>
  </LinearGradient>
);

/**
 * The card hides its overflow so that the gradient of the head follows the rounded corners. The
 * title fills the height of the head and the width between its neighbours, which makes that whole
 * area open the package.
 */
const styles = StyleSheet.create({
  page: { padding: 12, paddingBottom: 40 },
  card: { overflow: 'hidden', borderRadius: radius.medium, backgroundColor: colors.surface },
  head: { height: 38, flexDirection: 'row', alignItems: 'center', gap: space.small, paddingHorizontal: 12 },
  region: {
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 18,
    color: colors.surface,
    backgroundColor: colors.active,
  },
  title: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: text.normal, fontWeight: '600', color: colors.text },
  amount: { fontSize: text.small, color: colors.muted },
});
