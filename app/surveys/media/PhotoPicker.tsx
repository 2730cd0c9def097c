/*
 * Edits the photos of a survey on a page with its own form, which starts from the photos of the
 * survey form and hands them back through answerPicker once saved. Locked photos are treated apart
 * throughout: the form is told which ones stay, the grid shows them as fixed, and deleting all
 * spares them. Uploads may still run while the broker works on the page, so saving first makes
 * sure that none is under way.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { answerPicker } from '../../core/navigation/openPicker';
import { globalToast } from '../../core/toast';
import { MOST_PHOTOS, photoNeed } from '../../domain/surveys/photoNeed';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { compressPhoto } from '../../widgets/uploads/compressing/compressPhoto';
import { ImageUploadGrid } from '../../widgets/uploads/ImageUploadGrid';
import { CoverMark } from '../../widgets/uploads/tiles/CoverMark';
import type { SurveyRoutes } from '../routes';
import { askToDeleteAll } from './askToDeleteAll';
import { GuideLink, HintBar, Note } from './HintBar';
import { dated, isLocked, kindsUrl, photoChecks } from './photoRules';

/**
 * `maxMegabytes` is left undefined and `shrinkAbove` is 10 to match the note below the grid, by
 * which a photo above 10M is compressed and not refused. A change here needs a change of that
 * text.
 */
const album = {
  reason: 'App需要打开相册，用于上传图片',
  quality: 1,
  maxMegabytes: undefined,
  shrinkAbove: 10,
  minPixels: [800, 600],
  isWide: true,
} as const;

/** Lets the broker choose what each photo shows, and which one is the cover. */
export function PhotoPicker({ record, saveData, appointData: subject, event }: SurveyRoutes['MyUploadFile']) {
  // Two entries with the same `imgUrl` count as the same photo, whatever else differs. The name
  // includes `record` and the word photos, which keeps this input apart from that of other forms
  // and of the video page.
  const state = useRecordForm({
    record: `photos ${record}`,
    start: { photos: saveData.appointImageModel },
    lists: { photos: (one, other) => one.imgUrl === other.imgUrl },
    single: { photos: 'cover' },
    stays: { photos: (photo) => isLocked(subject, photo) },
  });
  const { form, change } = state;
  // Worked out at the first render only: the button appears if the page opens with a photo that is
  // not locked, and photos added later do not bring it back.
  const [canDeleteAll, setCanDeleteAll] = useState(form.photos.some((photo) => !isLocked(subject, photo)));
  // Rests on the form as it was handed over, not on the photos edited here, and serves both the
  // hint and the checks.
  const need = photoNeed(subject, saveData);
  const { submit, ...page } = useSave(state, {
    checks: photoChecks(subject, saveData, need),
    // Makes no request: the photos only go back to the survey form.
    send: async (complete) => complete,
    // The answer uses the field name of the survey form, where `photos` is called
    // `appointImageModel`.
    onDone: (_, { photos }) => answerPicker(event, { appointImageModel: photos }),
    closes: true,
  });

  async function deleteAll() {
    // These photos are what remains afterwards. The question is told whether there are any, and a
    // refusal leaves the form as it was.
    const accepted = form.photos.filter((photo) => isLocked(subject, photo));
    if (!(await askToDeleteAll(subject, accepted.length > 0))) return;
    change({ photos: accepted });
    setCanDeleteAll(false);
  }

  /** While some are on their way, he chooses what the others show. */
  function save() {
    const { files } = state.openedForm;
    // Must come before isSending, so that an upload started again here counts as under way and
    // holds back the submit.
    files.sendAgain();
    if (files.isSending()) globalToast.show('图片上传中，请稍候');
    else void submit();
  }

  return (
    <FormPage
      title="添加图片"
      {...page}
      right={
        canDeleteAll && (
          <ThemedButton type="text" onPress={deleteAll}>
            全部删除
          </ThemedButton>
        )
      }
      buttons={[{ text: '保存', onPress: save }]}
    >
      <HintBar hint={need.hint}>
        <GuideLink subject={subject} />
      </HintBar>
      <FormSection>
        <View style={[FormStyles.files, FormStyles.fileItem]}>
          <ImageUploadGrid
            url={APIS.image}
            maximum={MOST_PHOTOS}
            from={['album']}
            picks={{ album }}
            prepare={compressPhoto}
            kinds={{ url: kindsUrl[subject.actualUseEnum], params: { type: subject.actualUseEnum } }}
            kindField="appointImageTypeEnum"
            showSelect
            isFixed={(photo) => isLocked(subject, photo)}
            mark={(photo, changePhotos) => (
              <CoverMark
                isCover={!!photo.cover}
                onPress={() => {
                  // One pass marks the new cover and clears the others, so two photos never both
                  // keep the mark. The comparison is by identity, so `photo` must be the very
                  // object in the list.
                  changePhotos((all) => all.map((one) => ({ ...one, cover: one === photo })));
                  globalToast.show('设定封面图成功');
                }}
              />
            )}
            selected={form.photos}
            onChangeImage={(photos) => change({ photos: photos.map(dated) })}
          />
        </View>
        <Note>注：建议上传10M以内的图片；若大于10M，系统会自动压缩，压缩后的图片可能会影响展示效果</Note>
      </FormSection>
    </FormPage>
  );
}
