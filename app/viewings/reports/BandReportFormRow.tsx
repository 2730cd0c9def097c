/*
 * Draws the form section of one report: when the visit is, which rooms it covers and which leasing
 * agent is told. The report itself belongs to the parent, which gets each edit through `onChange`
 * and passes the result back as `item`. An agent comes from a picker screen, and once he has a
 * phone number a button to call him appears.
 */
import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { dial } from '../../core/native/other-apps/dial';
import { openPicker } from '../../core/navigation/openPicker';
import { colors, radius, space, text } from '../../core/theme/theme';
import { useNow } from '../../core/time/useNow';
import { joined } from '../../core/tool/texts';
import type { LeasingAgentEntry } from '../../domain/viewings/bandReports';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { endOfReportDays } from '../timeWindow';
import { type ReportFields, reportTimeFault } from './reportForms';

/**
 * `agent` exists only for display. It is put together at each render and is no field of the
 * report.
 */
type Shown = ReportFields & { agent: string };

type Props = {
  item: ReportFields;
  /** Position among the reports of a viewing, from 0. */
  pageKey: number;
  /**
   * Gets only the fields that changed, so the parent must merge them into the report.
   */
  onChange: (part: Partial<ReportFields>) => void;
};

/**
 * The ids of building and website narrow the search only if they are set. In the answer the order
 * of the spreads counts: the entry may overwrite the emptied phone, but the picked id, as a
 * string, and the name overwrite the entry.
 */
const openAgents = (
  { buildingId, websiteId, saasPersonId }: Shown,
  change: (part: Partial<ReportFields>) => void,
) =>
  openPicker(
    'SelectPicker',
    {
      title: '选择招商人员',
      url: APIS.SassUserSearch,
      params: { ...(buildingId && { buildingId }), ...(websiteId && { websiteId }) },
      type: 'saasPersonId',
      selected: saasPersonId,
    },
    // His entry may have no phone. That of the former agent must not become his.
    ({ id, name, item }) =>
      change({
        saasPersonPhone: '',
        ...(item as LeasingAgentEntry),
        saasPersonId: String(id),
        saasPersonName: name,
      }),
  );

/**
 * Built from the current time, because the earliest and latest dates that can be picked move along
 * with it.
 */
const rowsAt = (now: number): FormRow<Shown>[] => [
  {
    label: '约看时间',
    kind: 'dateTime',
    field: 'bandReportLookTime',
    required: true,
    minDate: new Date(now),
    maxDate: new Date(endOfReportDays(now)),
    faultOf: reportTimeFault,
  },
  {
    label: '报备房源',
    kind: 'custom',
    isHigh: true,
    required: true,
    draw: ({ roomNames }) => <RoomNames names={roomNames} />,
  },
  {
    label: '招商人员',
    kind: 'pick',
    nameField: 'agent',
    required: true,
    placeholder: '请选择招商人员',
    lines: 2,
    open: openAgents,
  },
];

/** One report: time and rooms of the visit, and the agent who is told. */
export function BandReportFormRow({ item, pageKey, onChange }: Props) {
  // Without an agent's id the text stays empty, even if a name or company is set.
  const agent = item.saasPersonId ? joined([item.companyName, item.saasPersonName], '-') : '';
  const rows = rowsAt(useNow());

  return (
    <FormSection title={`报备${pageKey + 1}`}>
      <FormRows rows={rows} form={{ ...item, agent }} onChange={onChange} />
      {!!item.saasPersonPhone && (
        <ThemedButton
          type="vacuity"
          width="100%"
          marginBottom={15}
          onPress={() => void dial(item.saasPersonPhone)}
        >
          联系招商人员
        </ThemedButton>
      )}
    </FormSection>
  );
}

/**
 * Names may repeat, so the index is the key.
 */
const RoomNames = ({ names }: { names: readonly string[] }) => (
  <View style={styles.rooms}>
    {names.map((name, index) => (
      <Text key={index} style={styles.room}>
        {name}
      </Text>
    ))}
  </View>
);

/**
 * Rooms wrap onto further lines, and `maxWidth` keeps a long name from growing wider than the row.
 */
const styles = StyleSheet.create({
  rooms: { flexDirection: 'row', flexWrap: 'wrap', gap: space.small },
  room: {
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.small,
    fontSize: text.normal,
    color: colors.text,
  },
});
