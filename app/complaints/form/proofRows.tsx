/*
 * Builds the rows for the things that prove a complaint and mostly name the accused too: a note, a
 * survey or a follow-up. Each kind has a row to pick with and a custom row that draws what was
 * picked. The pickers need a house and show a toast until there is one. The house's relation comes
 * from the query cache that the lookup of the accused shares.
 */
import { openPicker } from '../../core/navigation/openPicker';
import { queryClient } from '../../core/queryClient';
import { globalToast } from '../../core/toast';
import { joined } from '../../core/tool/texts';
import type { useWork } from '../../core/useWork';
import type { FormRow } from '../../widgets/forms/FormRow';
import { ComplainNoteCard } from '../ComplainNoteCard';
import { FollowLine } from '../FollowLine';
import { SurveyStrip } from '../SurveyStrip';
import { leaseOf, relationOf } from './accused';
import type { ComplaintFields } from './complaintFields';

type Row = FormRow<ComplaintFields>;

export type Work = ReturnType<typeof useWork>;

export const noteRows = (isFixed: boolean): Row[] => [
  {
    label: '投诉笔记',
    kind: 'pick',
    field: 'note',
    required: true,
    placeholder: '请选择投诉笔记',
    shown: ({ type }) => type === 'NOTE',
    locked: () => isFixed,
    text: ({ note }) => (note ? `${note.operatorName ?? ''}的笔记` : ''),
    // The checks run in this order, so a form that lacks both asks for the reason first.
    open({ reason, house, note }, change) {
      if (!reason) return globalToast.show('请选择投诉事由');
      if (!house) return globalToast.show('请选择房源');
      const { roomNo, actualUseEnum } = house;
      // `leaseOf` prefers the lease type of the loaded relation to the one that came with the
      // house, which may be older.
      openPicker(
        'NoteCheckBoxList',
        { roomKivDetail: { roomNo }, noteItem: note, actualUseEnum, leaseTypeEnum: leaseOf(house) },
        (chosen) => change({ note: chosen }),
      );
    },
  },
  {
    key: 'note card',
    kind: 'custom',
    isHigh: true,
    shown: ({ type, note }) => type === 'NOTE' && !!note,
    draw: ({ note, house }) =>
      note && (
        <ComplainNoteCard
          noteItemSelected={note}
          actualUseEnum={house?.actualUseEnum}
          leaseTypeEnum={house ? leaseOf(house) : undefined}
        />
      ),
  },
];

export const surveyRows = (work: Work): Row[] => [
  {
    label: '投诉实勘',
    kind: 'pick',
    field: 'surveyPhotos',
    required: true,
    placeholder: '请选择实勘',
    shown: ({ type }) => type === 'APPOINT',
    // Covers both lists although the row belongs to `surveyPhotos`: three photos and a video give
    // "3张图片，视频", a video alone gives "视频".
    text: ({ surveyPhotos, surveyVideos }) =>
      joined(
        [surveyPhotos.length > 0 && `${surveyPhotos.length}张图片`, surveyVideos.length > 0 && '视频'],
        '，',
      ),
    open({ house, surveyPhotos, surveyVideos }, change) {
      if (!house) return globalToast.show('请选择房源');
      void work(async (here) => {
        // Uses the relation if it is cached already and loads it otherwise, under the same key as
        // the lookup of the accused.
        const known = await here(queryClient.ensureQueryData(relationOf(house.roomNo)));
        // A house without a relation, or one without photos, ends up with an empty list and so
        // gets the toast instead of the picker.
        const photos = known?.complaintAppointImageModels ?? [];
        if (!photos.length) return globalToast.show('该房源无实勘图片');
        // The present choice goes in so that it can be shown as checked. Both lists come back in
        // one change, and even an empty photo list in it makes `follow` drop a picked person, as
        // the survey decides who is accused.
        openPicker(
          'SelectSurvey',
          {
            appointImageModels: photos,
            appointVideoModels: known?.complaintAppointVideoModels ?? [],
            checkImageList: surveyPhotos,
            checkVideoList: surveyVideos,
          },
          (chosen) => change({ surveyPhotos: chosen.photos, surveyVideos: chosen.videos }),
        );
      });
    },
  },
  {
    key: 'survey strip',
    kind: 'custom',
    isHigh: true,
    // Needs no check of the type, because a change of type or house empties both lists.
    shown: ({ surveyPhotos, surveyVideos }) => surveyPhotos.length + surveyVideos.length > 0,
    draw: ({ surveyPhotos, surveyVideos }) => <SurveyStrip photos={surveyPhotos} videos={surveyVideos} />,
  },
];

/** The follow-up that proves the change. */
export const followRows: Row[] = [
  {
    label: '投诉跟进',
    kind: 'pick',
    field: 'follow',
    placeholder: '请选择跟进',
    shown: ({ type }) => type === 'CHANGEINFO',
    text: ({ follow }) => (follow ? '已选择' : ''),
    // This row isn't required. Without a follow-up nobody is named, and the broker picks the
    // accused himself.
    open({ house, follow }, change) {
      if (!house) return globalToast.show('请选择房源');
      openPicker('SelectFollow', { detailsItem: house, id: follow?.id }, (chosen) =>
        change({ follow: chosen }),
      );
    },
  },
  {
    key: 'follow-up',
    kind: 'custom',
    isHigh: true,
    // A new type, reason or house sets the follow-up to null, which hides this row again.
    shown: ({ follow }) => !!follow,
    draw: ({ follow }) => follow && <FollowLine follow={follow} />,
  },
];
