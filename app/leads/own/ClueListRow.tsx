/*
 * Draws one lead of the broker as a card with its number, channel, wish, call time and recording.
 * The two buttons send a usage point and open a form with the lead converted by `itemOf`; the row
 * itself saves nothing. Opening what the customer has looked at is left to the list through
 * `onSource`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { colors, radius, space, text } from '../../core/theme/theme';
import { readDate } from '../../core/time/dates';
import { joined } from '../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { BoothType, ClueRecord } from '../../domain/leads/leads';
import { maskPhone } from '../../domain/persons/phoneMasks';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Chip } from '../Chip';
import { LabelledLine } from '../LabelledLine';
import { ClueAudioProgress } from './ClueAudioProgress';
import { leadIntention } from './leadSource';
import { mapClueToOrder } from './mapClueToOrder';

/**
 * Two types share a label on purpose of the mapping, and the `Record` makes the type check demand
 * an entry for each further booth type.
 */
const booths: Record<BoothType, string> = {
  EXTENSION_BOOTH: '房源推广',
  PAY_BOOTH: '付费展位',
  ROLE_AND_PAY_BOOTH: '付费展位',
};

/** The lead as other screens take it. */
const itemOf = (lead: ClueRecord) => ({
  ...mapClueToOrder(lead),
  callTimeDesc: lead.callTime ?? '',
  callTime: readDate(lead.callTime)?.getTime(),
});

function track(event: '线索转私' | '线索转无效', { clueNo }: ClueRecord) {
  sendBuryingPointAndSave('线索管理', '我的线索', event, { 操作结果: '成功', 线索编号: clueNo }, false);
}

function becomeCustomer(lead: ClueRecord) {
  track('线索转私', lead);
  // `clueStatus` stands after the spread, so it wins over a status that comes from the lead.
  // `itemOf` passes the call time twice, as the text of the office and in milliseconds; the latter
  // is undefined if there is no readable date.
  const item = { ...itemOf(lead), clueStatus: 'PERSONAL' };
  push('AddAndModifyCustomer', { type: 'dillAdd', from: '线索列表', item });
}

function turnInvalid(lead: ClueRecord) {
  track('线索转无效', lead);
  // No status goes along here, since the form adds `INVALID` itself when it sends.
  push('TurnInvalid', { item: itemOf(lead) });
}

type Props = {
  item: ClueRecord;
  /** Opens what the customer has looked at. */
  onSource: () => void;
};

export function ClueListRow({ item, onSource }: Props) {
  const { clueId, callTime, ticketDispositionEnum, boothTypeEnum, regionName } = item;
  // Either part can be missing and is drawn on its own. The `!!` before `intention`, `link` and
  // `regionName` matters: an empty string left over from `&&` would land directly in a `View`,
  // where React Native allows no bare text.
  const { text: intention, link } = leadIntention(item);
  // `||` instead of `??`, so that an empty local address also gives way to `recordUrl`. If both
  // are empty, the row shows dashes and no player is mounted.
  const recording = item.localRecordUrl || item.recordUrl;
  // Only picks the chip's color: green for an answered call, orange for any other disposition. A
  // lead without a disposition gets no such chip.
  const isAnswered = ticketDispositionEnum === 'ANSWERED';

  return (
    <View style={styles.card}>
      <LabelledLine label="客户电话：">
        <Text style={styles.number}>{maskPhone(item.callerNumber, 'lead') || '---'}</Text>
      </LabelledLine>
      <View style={styles.chips}>
        <Chip
          text={joined([item.orderChannelEnumDesc, item.clueTypeEnumDesc], '-')}
          color={colors.active}
          background="#EEF4FC"
        />
        {boothTypeEnum && <Chip text={booths[boothTypeEnum]} color="#F5DFB3" background="#3A3F4B" />}
        {ticketDispositionEnum && (
          <Chip text={item.ticketDispositionEnumDesc} color={isAnswered ? '#26A65B' : '#FB8A1E'} />
        )}
      </View>
      <LabelledLine label="客户意向：">
        <View style={styles.wish}>
          {!!intention && <Text style={styles.text}>{intention}</Text>}
          {!!link && (
            <Pressable role="link" hitSlop={4} onPress={onSource}>
              <Text numberOfLines={1} style={styles.link}>
                {link}
              </Text>
            </Pressable>
          )}
          {!!regionName && (
            <Text style={styles.text}>{joined([regionName, item.businessAreaName], '-')}</Text>
          )}
        </View>
      </LabelledLine>
      <LabelledLine label="进线时间：">{callTime || '---'}</LabelledLine>
      <View style={styles.call}>
        <Text style={styles.callLabel}>通话录音：</Text>
        {recording ? (
          <ClueAudioProgress item={{ id: clueId, audioFileUrl: recording }} />
        ) : (
          <Text style={styles.text}>--</Text>
        )}
      </View>
      <View style={styles.buttons}>
        <ThemedButton type="vacuity" width={76} height={30} onPress={() => turnInvalid(item)}>
          转无效
        </ThemedButton>
        <ThemedButton type="highlight" width={76} height={30} onPress={() => becomeCustomer(item)}>
          转私
        </ThemedButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginHorizontal: space.medium,
    marginBottom: 10,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  number: { flex: 1, fontSize: 16, fontWeight: '600', lineHeight: 20, color: colors.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  wish: { flex: 1, gap: 2 },
  text: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  link: { fontSize: text.normal, lineHeight: 20, color: colors.active },
  call: { height: 30, flexDirection: 'row', alignItems: 'center' },
  callLabel: { fontSize: text.normal, color: colors.muted },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.small, marginTop: 2 },
});
