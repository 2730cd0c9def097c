/*
 * Lists the follow-ups of a customer in two forms: a preview with attachments and a button for the
 * rest, and the full list with a count. `isPreview` decides the page size, the status for an empty
 * list and what each row shows. Both forms take their rows from `usePages` and load them again on
 * the refresh event.
 */
import { StyleSheet, Text, View } from 'react-native';

import { FollowMediaLinks, mediaOf } from '../../business/customers/rows/FollowMediaLinks';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { colors, space, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import type { OrderFollowRecord } from '../../domain/customers/customerOrder';
import { PagedList } from '../../widgets/lists/PagedList';
import { TimelineItem } from '../../widgets/lists/TimelineItem';
import { usePages } from '../../widgets/lists/usePages';

/**
 * Serves as the preview's page size and as the limit for its button. The two must stay equal, or
 * the button would no longer fit what has been loaded.
 */
const SHOWN = 15;

type Props = {
  orderId: string;
  /** Shows only the latest ones with their attachments, and a button for all. */
  isPreview?: boolean;
};

export function CustomerFollowUps({ orderId, isPreview }: Props) {
  const followUps = usePages({
    path: APIS.pageOrderFollowInfo,
    fields: { orderId, pageSize: isPreview ? SHOWN : 30 },
    emptyStatus: isPreview ? 'no-data-found' : 'no-data-search',
  });
  useAppEvent('followDetaisRefresh', followUps.refresh);

  // With 14 records the preview has no button, from 15 on it has one. In the full list `isPreview`
  // is unset, so the button never appears there.
  const hasMore = isPreview && followUps.recordCount >= SHOWN;
  return (
    <PagedList
      query={followUps}
      countText={isPreview ? null : (count) => `共为您找到${count}个跟进信息`}
      endText=""
      openAll={hasMore ? () => push('FollowList', { orderId }) : undefined}
      renderRow={(followUp) => <FollowUpRow followUp={followUp} hasMedia={isPreview} />}
    />
  );
}

type RowProps = { followUp: OrderFollowRecord; hasMedia?: boolean };

/**
 * A long text is cut after 20 lines. The full list leaves `hasMedia` unset, so its rows have no
 * attachments.
 */
const FollowUpRow = ({ followUp, hasMedia }: RowProps) => (
  <TimelineItem>
    <View style={styles.followUp}>
      <Text numberOfLines={20} style={styles.text}>
        {followUp.followInfo}
      </Text>
      {hasMedia && <FollowMediaLinks {...mediaOf(followUp.accessoryList)} />}
      <Text style={styles.writer}>{joined([followUp.createTimeDesc, writerOf(followUp)], '\u2003')}</Text>
    </View>
  </TimelineItem>
);

/** Staff of the customer service are shown with their position. */
function writerOf({ createOperatorName: name, createOperatorPositionLinkName: position }: OrderFollowRecord) {
  // The name 甲 with the position 客服专员 gives 甲(客服专员), and without a name (客服专员) remains. For other
  // positions, or none, the name is returned as it is, even if it's missing.
  return position?.includes('客服') ? `${name ?? ''}(${position})` : name;
}

const styles = StyleSheet.create({
  followUp: { gap: space.small },
  text: { fontSize: text.normal, lineHeight: 21, color: colors.text },
  writer: { fontSize: text.small, color: colors.faint },
});
