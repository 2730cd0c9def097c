/*
 * Renders one reason form for three kinds of statement: an appeal, further evidence on a
 * complaint, or further evidence on an appeal. The route's params choose the kind through wayOf,
 * which supplies the texts, the usage point and the two requests. ReasonForm calls the requests
 * without knowing the params, so they are wrapped here, and the outcome of each sending is
 * reported as usage on the way back.
 */
import { recordChanged } from '../../business/recordChanged';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePerson } from '../../core/session/person';
import { cleanText, spread } from '../../core/tool/texts';
import { usePageUsage } from '../../core/usePageUsage';
import { ReasonForm } from '../../widgets/forms/reasons/ReasonForm';
import { isAppeal, wayOf } from './statements';

/** Appeals against a complaint, or adds the evidence that the office has asked for. */
export function ApplicationForm({ route: { params } }: ScreenProps<'ApplicationForm'>) {
  // What remains in `words` is the label, the placeholder and the missing-text message, spread
  // into ReasonForm below. A field added to the ways lands there as a prop too unless it is taken
  // out here.
  const { point, send, isThere, ...words } = wayOf(params);
  const { data: person } = usePerson();
  const endUsage = usePageUsage('MY', 'MY_COMPLAINT', point);
  const track = (images: unknown[], videos: unknown[], isDone: boolean) =>
    endUsage({
      投诉单id: params.complaintId,
      图片个数: images.length,
      视频个数: videos.length,
      提交结果: isDone ? '成功' : '失败',
    });

  return (
    <ReasonForm
      record={`${params.title} ${params.appealId ?? params.complaintId ?? ''}`}
      about={params.appealNo ?? params.complaintNo}
      title={params.title}
      saveText="确定"
      {...words}
      maxLength={150}
      clean={cleanText}
      rows={
        isAppeal(params)
          ? [
              {
                label: '申诉人',
                shownLabel: spread('申诉人'),
                kind: 'fact',
                // Until the person is loaded, both parts are empty and only the brackets show.
                text: () => `${person?.name ?? ''}（${person?.orgName ?? ''}）`,
              },
            ]
          : []
      }
      evidence={{
        images: { label: '图片(支持PDF格式,最多9张)', typeList: [{ id: 'COMPLAIN', name: '证据' }] },
        videos: { label: '视频(最多3个)' },
      }}
      send={async ({ reason: remark, images, videos }, signal) => {
        const sending = send(params, { remark, imageModels: images, videoModels: videos }, signal);
        // The error is thrown again after it is counted; otherwise a failed request would resolve
        // to undefined and reach the form as an answer.
        const isDone = await sending.catch((error) => {
          track(images, videos, false);
          throw error;
        });
        // A null or false answer raises no error, yet counts as a failure, and the form gets it
        // unchanged.
        track(images, videos, !!isDone);
        return isDone;
      }}
      isThere={(_, signal) => isThere(params, signal)}
      doneText="提交成功!"
      failedText="提交失败，请稍后再试"
      tellOthers={recordChanged.complaint}
    />
  );
}
