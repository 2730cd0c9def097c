/*
 * Edits the single video of a survey along with the reason for deleting a stored one. The result
 * reaches the survey form through answerPicker in two ways: saving passes on the whole form, and
 * leaving without saving passes on just a confirmed deletion. The dialog stands between the delete
 * button of the grid and the form, which changes only when a reason is confirmed.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { answerPicker } from '../../core/navigation/openPicker';
import type { SurveyVideo } from '../../domain/surveys/surveyRecords';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { ReasonPromptDialog } from '../../widgets/forms/reasons/ReasonPromptDialog';
import { useForm } from '../../widgets/forms/useForm';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useKeptInput } from '../../widgets/forms/useKeptInput';
import { VideoUploadGrid } from '../../widgets/uploads/VideoUploadGrid';
import type { SurveyRoutes } from '../routes';
import { HintBar, Note } from './HintBar';
import { MOST_FILMED, videoFault } from './videoFault';

/** A survey has one video. Deleting a stored one needs a reason and takes effect at once. */
export function VideoPicker({ record, saveData, appointData: subject, event }: SurveyRoutes['MyUploadFile']) {
  const { videos: before, deleteVideoReason: formerReason } = saveData;
  // Both fields keep their names from the survey form, so the completed form can serve as the
  // answer without translation.
  const start = { videos: before, deleteVideoReason: formerReason };
  const state = useForm(start, { name: `video ${record}` });
  const { form, change } = state;
  const { deleteVideoReason, videos } = form;
  // The video that waits for a reason; undefined keeps the dialog closed.
  const [deleting, setDeleting] = useState<SurveyVideo>();
  // Compares by `videoUrl` because onChangeVideo copies each video, so a stored one may no longer
  // be the same object.
  const isOld = ({ videoUrl }: SurveyVideo) => before.some((one) => one.videoUrl === videoUrl);
  useKeptInput(state, {
    // Without a new video there is only the deletion, which counts even if he goes back.
    losesNothing: videos.every(isOld),
    onLeave() {
      // A reason that differs from the former one shows that a deletion was confirmed. If stored
      // video A was deleted and B added but not saved, the answer holds no video and the new
      // reason: B is dropped.
      if (deleteVideoReason !== formerReason)
        answerPicker(event, { videos: videos.filter(isOld), deleteVideoReason });
    },
  });
  const { submit, ...page } = useSave(state, {
    // Makes no request; the video and the reason travel on with the survey form.
    send: async (complete) => complete,
    onDone: (_, complete) => answerPicker(event, complete),
    closes: true,
  });

  // The grid gets `onDelete` only if the subject has a stored video, so without one the dialog
  // never opens. In onChangeVideo the room number comes before the spread and thus names only a
  // video that has no `videoName` of its own.
  return (
    <FormPage title="添加视频" {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <HintBar hint="最多上传一条300M以内的视频，视频时长在15~120秒之间" />
      <FormSection>
        <View style={[FormStyles.files, FormStyles.fileItem]}>
          <VideoUploadGrid
            maximum={1}
            judge={videoFault}
            maxSeconds={MOST_FILMED}
            keepsFilms
            compressAbove={20}
            selected={videos}
            onDelete={subject.videoModel?.videoUrl ? setDeleting : undefined}
            onChangeVideo={(next) =>
              change({ videos: next.map((video) => ({ videoName: subject.roomNo, ...video })) })
            }
          />
        </View>
        <Note>注：视频中不能出现房号、人脸等敏感信息</Note>
      </FormSection>
      <ReasonPromptDialog
        visible={!!deleting}
        title="删除理由"
        confirmText="确认删除"
        placeholder="请输入删除理由"
        maxLength={200}
        subject={`video ${record}`}
        onConfirm={async (reason) => {
          // The video and the reason change together, so the form never holds a deletion without
          // its reason. The filter looks for the very object that the grid passed to `onDelete`.
          change({ videos: videos.filter((one) => one !== deleting), deleteVideoReason: reason });
          setDeleting(undefined);
        }}
        onCancel={() => setDeleting(undefined)}
      />
    </FormPage>
  );
}
