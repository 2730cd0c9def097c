/*
 * Picks the footer of a refused survey by `type`: a button for a new survey at 1, a disabled
 * button with the reason at 2 and 3, and nothing for other values. A new survey starts from the
 * house's record, which is loaded here and handed to the form together with the lease type.
 */
import { leases } from '../../business/houses/leases';
import { useAppEvent } from '../../core/events';
import { push } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import type { HouseLease } from '../../domain/houses/houses';
import { useRecord } from '../../widgets/details/useRecord';
import { FooterButtons } from '../../widgets/forms/page/FooterButtons';

type Props = { type: number | null | undefined; leaseTypeEnum: HouseLease; roomId: string };

const closed: Record<number, string> = { 2: '很抱歉，已有实勘', 3: '很抱歉，房源已失效' };

/** What the broker can do with a refused survey. */
export function AuditFooter({ type, leaseTypeEnum, roomId }: Props) {
  const lease = leases[leaseTypeEnum];
  const canSurvey = Number(type) === 1;
  const house = useRecord(lease.record, canSurvey && { roomId, imgSize: '750x556' });
  useAppEvent(lease.changed, house.refresh);
  const { holds } = useRights();
  const { record } = house;

  if (!canSurvey) {
    // A missing type is looked up as 0, which has no text, so no footer is drawn.
    const reason = closed[type ?? 0];
    return reason && <FooterButtons buttons={[{ text: reason, disabled: true, onPress: () => {} }]} />;
  }
  // A record of null gets the retry button, whereas undefined goes on to the button below, which
  // then shows as loading.
  if (house.status || record === null)
    return <FooterButtons buttons={[{ text: '房源加载失败，点击重试', onPress: house.retry }]} />;

  const survey = () =>
    record &&
    push('ReserveForm', {
      appointData: { ...record, leaseTypeEnum },
      type: 'add',
      isPhotographer: holds('KIV_PHOTOGRAPHER_APPOINT'),
    });
  return (
    <FooterButtons buttons={[{ text: '上传实勘', loading: !record, disabled: !record, onPress: survey }]} />
  );
}
