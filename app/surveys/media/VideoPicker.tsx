import { useState } from 'react';
import { View } from 'react-native';

import { answerPicker } from '../../core/navigation/openPicker';
import { useKept } from '../../widgets/forms/drafts/useKept';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { useLeaveQuestion } from '../../widgets/forms/leaving/useLeaveQuestion';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { ReasonPromptDialog } from '../../widgets/forms/reasons/ReasonPromptDialog';
import { useForm } from '../../widgets/forms/useForm';
import { useSubmit } from '../../widgets/forms/useSubmit';
import { VideoUploadGrid } from '../../widgets/uploads/VideoUploadGrid';
import type { SurveyRoutes } from '../routes';
import { HintBar, Note } from './HintBar';
import { videoFault } from './videoFault';

/** A survey has one video. Deleting a stored one needs a reason and takes effect at once. */
export function VideoPicker({ saveData, appointData: subject, event }: SurveyRoutes['MyUploadFile']) {
  const { form, change, typed, resume } = useForm({
    videos: saveData.videos,
    deleteVideoReason: saveData.deleteVideoReason,
  });
  const record = `video ${subject.roomId}`;
  useKept(typed, (kept) => resume((now) => ({ ...now, ...kept })), record);
  const [isDeleting, setIsDeleting] = useState(false);

  const { deleteVideoReason, videos } = form;
  const isNew = videos.some(({ videoUrl }) => videoUrl !== saveData.videos[0]?.videoUrl);
  // `isDeleting`: else the screen would go on and close while the dialog asks about a typed reason.
  useLeaveQuestion(isNew || isDeleting, {
    onLeave() {
      if (typed?.deleteVideoReason) answerPicker(event, { videos: [], deleteVideoReason });
    },
  });
  const { submit, ...busy } = useSubmit({
    form,
    send: async (complete) => complete,
    onDone: (complete) => answerPicker(event, complete),
    closes: true,
  });

  return (
    <FormPage title="添加视频" {...busy} buttons={[{ text: '保存', onPress: submit }]}>
      <HintBar hint="最多上传一条300M以内的视频，视频时长在15~120秒之间" />
      <FormSection>
        <View style={[FormStyles.files, FormStyles.fileItem]}>
          <VideoUploadGrid
            maximum={1}
            judge={videoFault}
            compressAbove={20}
            selected={videos}
            onDelete={subject.videoModel?.videoUrl ? () => setIsDeleting(true) : undefined}
            onChangeVideo={(next) =>
              change({ videos: next.map((video) => ({ videoName: subject.roomNo, ...video })) })
            }
          />
        </View>
        <Note>注：视频中不能出现房号、人脸等敏感信息</Note>
      </FormSection>
      <ReasonPromptDialog
        visible={isDeleting}
        title="删除理由"
        confirmText="确认删除"
        placeholder="请输入删除理由"
        maxLength={200}
        subject={record}
        onConfirm={async (reason) => {
          change({ videos: [], deleteVideoReason: reason });
          setIsDeleting(false);
        }}
        onCancel={() => setIsDeleting(false)}
      />
    </FormPage>
  );
}
