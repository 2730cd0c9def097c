import { StyleSheet } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { push } from '../../core/navigation/navigation';
import { ScrollView } from '../../core/theme/ScrollView';
import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import { DetailSection } from '../../widgets/details/DetailSection';
import { useRecord } from '../../widgets/details/useRecord';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { confirm } from '../../widgets/dialogs/confirm';
import { useBusy } from '../../widgets/dialogs/useBusy';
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
export function ReserveLook({ navigation, route }: ScreenProps<'ReserveLook'>) {
  const { roomKivDetail: house } = route.params;
  const { record, status, isLoading, retry } = useRecord(APIS.getHistoryAppointDetail, { id: house.roomNo });
  const photos = record?.appointImageModel ?? [];
  const video = record?.appointVideoModel;
  const { isBusy, whileBusy, onCancel } = useBusy();
  const work = useWork();

  async function decide(confirmAppointEnum: 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID') {
    const { roomId: id, roomNo, leaseTypeEnum: roomRentSaleTypeEnum } = house;
    const decision = { id, roomNo, confirmAppointEnum, roomRentSaleTypeEnum };
    const isDone = await thenTell(
      whileBusy((signal) => post(APIS.confirmRoomAppoint, decision, signal)),
      () => recordChanged.house(house.leaseTypeEnum, house.actualUseEnum),
    );
    if (!isDone) throw new Explained('确认失败');
    globalToast.show('确认成功');
    navigation.goBack();
  }
  const reject = async () => (await confirm(question)) && decide('CONFIRM_INVALID');

  return (
    <Page
      title="转有效实勘处理"
      footer={
        photos.length > 0 && (
          <FooterButtons
            buttons={[
              { text: '无效', isRefusal: true, onPress: () => work(reject) },
              { text: '实勘有效', onPress: () => work(() => decide('CONFIRM_EFFECTIVE')) },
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
      <LoadingOverlay visible={isBusy} onCancel={onCancel} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: space.large } });
