/*
 * Gives buttons that open three viewing screens with invented listings and a broker search, and
 * draws the step bar once for each position in the plan. What ReportFrom hands back and what
 * UserSearch passes on a press land in one answer state, which the last sample prints as JSON.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { openPicker } from '../../core/navigation/openPicker';
import { colors, space, text } from '../../core/theme/theme';
import type { ReportListing } from '../../domain/viewings/bandReports';
import { StepBar } from '../../widgets/forms/page/StepBar';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/**
 * Derives the ids from the building: the garden id is its first four characters, and a room id is
 * the building id followed by the room's index. '10011' with two rooms gives garden '1001' and
 * rooms '100110' and '100111'.
 */
const listing = (building: string, ...rooms: string[]): ReportListing => ({
  roomTypeEnum: 'RENT',
  gardenId: building.slice(0, 4),
  bildingId: building,
  buildingId: building,
  websiteId: null,
  companyId: '',
  companyName: '',
  saasPersonId: '',
  saasPersonName: '',
  saasPersonPhone: null,
  bandReportRoomInfoList: rooms.map((roomName, index) => ({ roomId: `${building}${index}`, roomName })),
});

/**
 * The ids start with 1001 and 1004, so the two listings belong to different gardens.
 */
const listings = [
  listing('10011', '云澜国际中心A座1203', '云澜国际中心A座1806'),
  listing('10041', '拾光商务大厦1栋902'),
];

const PLAN_STEPS = ['创建看房方案', '发送给客户', '客户预约看房'];

/**
 * Wraps the result in an object with a fixed status for UserSearch. If the request rejects, this
 * rejects too and no status is produced.
 */
const searchBrokers = async (cooperatorName: string) => ({
  status: 'C0000',
  result: await get('/security/order/order/queryCooperator', { cooperatorName }),
});

/** Opens screens of viewings that no other screen opens, and the steps of a plan. */
export function ViewingSamples({ title }: SamplesProps) {
  // Typed unknown because the screens answer in different shapes. While it is undefined,
  // JSON.stringify returns undefined as well, and the dash is shown instead.
  const [answer, setAnswer] = useState<unknown>();
  return (
    <Samples title={title}>
      <Sample name="没有其他入口的页面">
        <Openers
          of={{
            ReportFrom: () => openPicker('ReportFrom', { listings, dateTime: '' }, setAnswer),
            // Takes no callback, so opening this screen leaves the printed answer as it was.
            SearchUser: () => push('SearchUser'),
            UserSearch: () =>
              push('UserSearch', {
                historyKey: 'sampleSearches',
                key: ['cooperatorId'],
                desc: ['cooperatorName'],
                onChange: searchBrokers,
                onPress: setAnswer,
                renderListItem: ({ cooperatorName }) => (
                  <Text style={styles.row}>{String(cooperatorName)}</Text>
                ),
              }),
          }}
        />
      </Sample>
      <Sample name="看房方案的步骤">
        {PLAN_STEPS.map((step, index) => (
          <StepBar key={step} steps={PLAN_STEPS} current={index} isProgress />
        ))}
      </Sample>
      <Sample name="上次的回答">
        <Text style={styles.answer}>{JSON.stringify(answer, null, 1) ?? '—'}</Text>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  row: { padding: space.medium, fontSize: text.medium, color: colors.text },
  answer: { fontSize: text.small, color: colors.muted },
});
