/*
 * Draws one report as an entry of a timeline: its time and status above a card with the facts and
 * up to two buttons. The status and `canChange` together decide whether it can be edited or
 * cancelled, while calling the contact needs only a phone number. Editing goes to another screen.
 * Cancelling stays here: `cancellationOf` describes the question, the request and the messages,
 * and the function from `useChange` carries that out.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { CustomerTag } from '../../business/customers/CustomerTag';
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { insist } from '../../core/http/request';
import { dial } from '../../core/native/other-apps/dial';
import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { formatDate } from '../../core/time/dates';
import { joined, spread } from '../../core/tool/texts';
import { type BandReportRecord, reportedRoomName } from '../../domain/viewings/bandReports';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import type { Change } from '../../widgets/changes/sendChange';
import { useChange } from '../../widgets/changes/useChange';
import { FactTable } from '../../widgets/details/FactTable';
import { TimelineItem } from '../../widgets/lists/TimelineItem';

/**
 * Both the heading and the fact 报备时间 use this, so the same moment reads the same in both places.
 */
const timeOf = (moment: string) => formatDate(moment, 'yyyy-MM-dd hh:mm');

type Props = {
  item: BandReportRecord;
  orderId: string;
  /** The broker may change the report, or cancel it, until somebody has answered it. */
  canChange: boolean;
};

export function BandReportItem({ item, orderId, canChange }: Props) {
  const change = useChange();
  const { bandReportId, bandReportStatus, bandReportStatusDesc, saasPersonPhone } = item;
  // Tests the status code, while the tag's text comes ready-made in `bandReportStatusDesc`. With
  // any other status the tag turns grey and the report can no longer be changed.
  const isOpen = bandReportStatus === 'APPOINT_BAND_REPORT_LOOK';
  // Covers the edit link and the cancel button alike. An open report with `canChange` false offers
  // neither, and so does an answered one with `canChange` true.
  const isChangeable = isOpen && canChange;
  // The room names are joined with a comma and a line break, so each starts on its own line. The
  // confirmation time is shown only once there is one. `!!` turns an empty phone number into
  // false, because an empty string would be text outside a `Text`.
  return (
    <TimelineItem>
      <View style={styles.head}>
        <Text style={styles.time}>{timeOf(item.createTime)}</Text>
        <CustomerTag tone={isOpen ? 'blue' : 'grey'}>{bandReportStatusDesc}</CustomerTag>
      </View>
      <View style={styles.card}>
        <FactTable
          facts={[
            {
              label: '约看时间',
              content: (
                <View style={styles.lookTime}>
                  <Text style={styles.value}>{formatDate(item.bandReportLookTime, 'MM月dd日 hh:mm')}</Text>
                  {isChangeable && <EditLink onPress={() => push('ExitReport', { bandReportId, orderId })} />}
                </View>
              ),
            },
            { label: '约看类型', text: item.bandReportLookTypeDesc },
            { label: '报备房源', text: item.allRoomDetailVOS?.map(reportedRoomName).join('，\n') },
            { label: '招商人员', text: joined([item.companyName, item.saasPersonName], '-') },
            { label: spread('报备人'), text: operatorOf(item) },
            { label: '报备单号', text: item.bandReportNo },
            { label: '报备时间', text: timeOf(item.createTime) },
            { label: '确认时间', text: item.confirmTimeDesc, shown: !!item.confirmTimeDesc },
          ]}
        />
        <View style={styles.buttons}>
          {isChangeable && <Act label="取消报备" onPress={() => void change(cancellationOf(item))} />}
          {!!saasPersonPhone && <Act label="联系招商人员" onPress={() => void dial(saasPersonPhone)} />}
        </View>
      </View>
    </TimelineItem>
  );
}

/**
 * The name 甲 and the organisation 一店 give 甲（一店）. The `&&` builds the brackets only if there is an
 * organisation, so its absence can't show up as a word between them.
 */
const operatorOf = ({ operatorName, operatorOrgName }: BandReportRecord) =>
  joined([operatorName, operatorOrgName && `（${operatorOrgName}）`], '');

/**
 * `record` contains the report's id, so changes of different reports have different keys. If the
 * report has no number, `about` is just 报备 instead of ending in "null" or "undefined".
 */
const cancellationOf = (report: BandReportRecord): Change => ({
  record: `report ${report.bandReportId}`,
  act: 'cancel',
  about: `报备${report.bandReportNo ?? ''}`,
  question: { title: '确定要取消报备吗？' },
  // Sends the whole report as the body, not only its id. `signal` is passed on so that the request
  // can be aborted.
  send: (signal) => insist('post', APIS.cancelReportl, report, '取消失败', signal),
  doneText: '取消成功',
  tellOthers: recordChanged.viewing,
});

/**
 * The link is little higher than its line of 18, so `hitSlop` extends the area that reacts to a
 * finger by 10 on each side.
 */
const EditLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" hitSlop={10} onPress={onPress} style={styles.edit}>
    <IconFont name="bi" size={11} color={colors.active} />
    <Text style={styles.editText}>编辑</Text>
  </Pressable>
);

/**
 * The style's `flex: 1` shares the row evenly between two buttons and lets a single one fill it,
 * so neither button has to know whether the other is there.
 */
const Act = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <ThemedButton type="vacuity" height={34} style={styles.button} onPress={onPress}>
    {label}
  </ThemedButton>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small, marginBottom: space.small },
  time: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  card: { paddingVertical: 12, borderRadius: radius.medium, backgroundColor: colors.page },
  lookTime: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.small },
  value: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  edit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.tiny,
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.active,
    borderRadius: radius.small,
  },
  editText: { fontSize: text.small, lineHeight: 18, color: colors.active },
  buttons: { flexDirection: 'row', gap: space.small, paddingTop: 12, paddingHorizontal: space.medium },
  button: { flex: 1, width: 'auto' },
});
