/*
 * Shows the earlier survey of a house and sends the broker's verdict on it. The record is looked
 * up by the room number and supplies the photos and the video, each of which gets a section if it
 * exists. Both footer buttons lead to `decide`, which hands the request, its question and the
 * follow-up to `useChange`.
 */
import { StyleSheet } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { insist } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { push } from '../../core/navigation/navigation';
import { ScrollView } from '../../core/theme/ScrollView';
import { space } from '../../core/theme/theme';
import { useChange } from '../../widgets/changes/useChange';
import { DetailSection } from '../../widgets/details/DetailSection';
import { useRecord } from '../../widgets/details/useRecord';
import { FooterButtons } from '../../widgets/forms/page/FooterButtons';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { PhotoTiles, VideoTile } from './SurveyTiles';

const question = {
  title: '是否确定实勘无效？',
  content: '确认无效将清空实勘信息',
  okText: '是',
  cancelText: '否',
};

/** An earlier survey of a house. The broker says whether it is still correct. */
export function ReserveLook({ route }: ScreenProps<'ReserveLook'>) {
  const { roomKivDetail: house } = route.params;
  // The `id` of this query is the room number, whereas the decision below sends the `roomId` as
  // `id` and the number as `roomNo`. The two must not be swapped.
  const { record, status, isLoading, retry } = useRecord(APIS.getHistoryAppointDetail, { id: house.roomNo });
  // Without a record, as during the first load, the list is empty, and the page falls through to
  // the status view.
  const photos = record?.appointImageModel ?? [];
  const video = record?.appointVideoModel;
  const change = useChange();

  // Both verdicts use the same request and differ in `confirmAppointEnum`. Only `CONFIRM_INVALID`
  // comes with a question, because it clears the survey.
  function decide(confirmAppointEnum: 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID') {
    const { roomId: id, roomNo, leaseTypeEnum: roomRentSaleTypeEnum } = house;
    const decision = { id, roomNo, confirmAppointEnum, roomRentSaleTypeEnum };
    return change({
      record: `survey of ${roomNo}`,
      act: confirmAppointEnum,
      about: `房源${roomNo}的实勘`,
      question: confirmAppointEnum === 'CONFIRM_INVALID' ? question : undefined,
      send: (signal) => insist('post', APIS.confirmRoomAppoint, decision, '确认失败', signal),
      doneText: '确认成功',
      // The lease type and the use come from the route's house, so the event doesn't depend on the
      // loaded survey.
      tellOthers: () => recordChanged.house(house.leaseTypeEnum, house.actualUseEnum),
      closes: true,
    });
  }

  // A record with neither photos nor a video address gets the same status view as a missing one.
  // If the request gave no status, that view says `no-data-found` and offers no retry, since there
  // is no failure to repeat.
  return (
    <Page
      title="转有效实勘处理"
      footer={
        photos.length > 0 && (
          <FooterButtons
            buttons={[
              { text: '无效', isRefusal: true, onPress: () => void decide('CONFIRM_INVALID') },
              { text: '实勘有效', onPress: () => void decide('CONFIRM_EFFECTIVE') },
            ]}
          />
        )
      }
    >
      {photos.length || video?.videoUrl ? (
        <ScrollView contentContainerStyle={styles.page}>
          {photos.length > 0 && (
            <DetailSection title="历史实勘图片">
              <PhotoTiles
                photos={photos}
                words={({ appointImageTypeEnumDesc }) => appointImageTypeEnumDesc}
                bandAt="bottom"
                onPress={(curentIndex) => push('PhotoLookModal', { fileData: photos, curentIndex })}
              />
            </DetailSection>
          )}
          {!!video?.videoUrl && (
            <DetailSection title="历史实勘视频">
              <VideoTile video={video} />
            </DetailSection>
          )}
        </ScrollView>
      ) : (
        <StatusView
          loading={isLoading}
          status={status || 'no-data-found'}
          onRetry={status ? retry : undefined}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: space.large } });
