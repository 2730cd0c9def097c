/*
 * Mounts the shared reason form with canned facts, causes and evidence rules. The chosen cause
 * starts empty in `more`, the select row writes it under the same key, and the check refuses the
 * form while it is still empty. Sending calls no server: it waits on `pause(500)` and then answers
 * true.
 */
import { pause } from '../../core/time/timers';
import { ReasonForm } from '../../widgets/forms/reasons/ReasonForm';
import type { SamplesProps } from '../Samples';

/**
 * The `id` is what lands in `cause`, so it must not be an empty string, or the check would take a
 * chosen reason for none.
 */
const causes = [
  { id: 'WRONG_NUMBER', name: '空号' },
  { id: 'NO_NEED', name: '无需求' },
];

/** A reason with everything that can go with it. */
export const ReasonSample = ({ title }: SamplesProps) => (
  <ReasonForm
    record={title}
    title={title}
    label="申诉说明"
    placeholder="请填写申诉说明，5-150字以内"
    missingText="请输入申诉说明"
    maxLength={150}
    more={{ cause: '' }}
    rows={[
      { label: '申诉人', kind: 'fact', text: () => '陈明（南山一组）' },
      { label: '申诉原因', kind: 'select', field: 'cause', options: causes, required: true },
    ]}
    checks={[['cause', (cause) => !cause, '请选择申诉原因']]}
    evidence={{
      note: '（至少上传一项）',
      missingText: '至少上传一种证据（图片/视频）',
      images: { label: '图片(支持PDF格式,最多9张)', typeList: [{ id: 'COMPLAIN', name: '证据' }] },
      videos: { label: '视频(最多3个)' },
    }}
    saveText="提交"
    saveAt="foot"
    send={() => pause(500).then(() => true)}
    doneText="提交成功!"
  />
);
