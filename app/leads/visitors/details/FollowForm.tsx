import { recordChanged } from '../../../business/recordChanged';
import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { ReasonForm } from '../../../widgets/forms/reasons/ReasonForm';

/** Records what has happened with a visitor. */
export const FollowForm = ({ route: { params } }: ScreenProps<'FollowForm'>) => (
  <ReasonForm
    record={params.visitorId}
    about={params.visitorName}
    title="跟进"
    saveAt="foot"
    placeholder="请输入跟进信息"
    autoFocus
    addsUp
    send={({ reason: content }, signal) =>
      post(
        APIS.saveVisitorFollows,
        { content, personId: params.personInfo?.id, visitId: params.visitorId },
        signal,
      )
    }
    doneText="保存成功"
    failedText="保存失败"
    tellOthers={recordChanged.visitor}
  />
);
