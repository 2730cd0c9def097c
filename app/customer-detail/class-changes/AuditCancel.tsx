import { emitNamed } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ReasonForm } from '../../widgets/forms/reasons/ReasonForm';

/** Refuses a change of class that waits for an audit. */
export const AuditCancel = ({ route: { params } }: ScreenProps<'AuditCancel'>) => (
  <ReasonForm
    record={params.item.jsonStr.orderFollowId}
    title={params.title}
    saveText="确定"
    placeholder="请输入不通过的原因"
    maxLength={100}
    autoFocus
    send={({ reason }, signal) =>
      post(
        APIS.auditOrderFollowType,
        {
          auditEnum: 'AUDIT_REJECT',
          orderFollowId: params.item.jsonStr.orderFollowId,
          auditRejectReason: reason,
        },
        signal,
      )
    }
    tellOthers={() => emitNamed(params.eventName)}
  />
);
