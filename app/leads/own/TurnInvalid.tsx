/*
 * Fills the shared reason form for one lead: a required reason from the office's list and a
 * remark, which `send` posts together with the lead's own fields. The masked number goes along as
 * `about`, so that a late message can name the lead as the list does.
 */
import { recordChanged } from '../../business/recordChanged';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { stripEmoji } from '../../core/tool/texts';
import { maskPhone } from '../../domain/persons/phoneMasks';
import type { UselessLead } from '../../domain/replies/customers/customers';
import { isMissing } from '../../widgets/forms/faults';
import { ReasonForm } from '../../widgets/forms/reasons/ReasonForm';
import { invalidLead } from './invalidLead';

/** Marks one of the broker's own leads as invalid, with a reason. */
export const TurnInvalid = ({ route: { params } }: ScreenProps<'TurnInvalid'>) => (
  <ReasonForm
    record={params.item.clueId}
    about={maskPhone(params.item.callerNumber, 'lead')}
    title="转无效"
    more={{ orderInvalidReasonEnum: '', reasonName: '' }}
    rows={[
      {
        label: '无效原因',
        kind: 'select',
        field: 'orderInvalidReasonEnum',
        nameField: 'reasonName',
        url: '/openapi/combo/enums/queryOrderInvalidReasonEnumForKiv',
        onScreen: true,
        required: true,
      },
    ]}
    checks={[['orderInvalidReasonEnum', isMissing, '请选择无效原因']]}
    label="备注信息"
    placeholder="请输入备注信息"
    clean={(typed) => stripEmoji(typed).trim()}
    send={async ({ orderInvalidReasonEnum, reason: remark }, signal) => {
      // The chosen reason wins over fields of the lead.
      const body: UselessLead = {
        ...invalidLead(params.item),
        clueStatus: 'INVALID',
        orderInvalidReasonEnum,
        remark,
      };
      // Awaited, so a post that fails throws before `true` is returned. The typed `reason` travels
      // as `remark`, already cleaned: emoji go first and the blanks after them, so "已租 😀" becomes
      // "已租".
      await post('/security/clue/clue/changeClueStatus', body, signal);
      return true;
    }}
    doneText="操作成功!"
    tellOthers={recordChanged.lead}
  />
);
