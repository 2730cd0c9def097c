/*
 * Pages through the change log of one appointment, 20 rows at a time, and turns each row into a
 * timeline entry.
 */
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { Timeline } from './Timeline';

/** The changes of an appointment, with who made them. */
export function ReserveOperationRecord({ route: { params } }: ScreenProps<'ReserveOperationRecord'>) {
  const { appointId } = params;
  // Nothing on this page adds a row, so the timeline gets no ref for a refresh. The time arrives
  // as finished text and needs no clock.
  const changes = usePages({ path: APIS.pageAppointChangeInfo, fields: { appointId, pageSize: 20 } });
  return (
    <Page title="操作记录">
      <Timeline
        query={changes}
        lineOf={({ changeInfo, createOperatorName, createTimeDesc }) => ({
          content: changeInfo,
          notes: [createOperatorName, createTimeDesc],
        })}
      />
    </Page>
  );
}
