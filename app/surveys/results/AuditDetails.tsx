/*
 * Shows why a survey was refused, starting from a notification. The ids are read out of
 * `relateInfo`, the sale type picks the requests for rent or sale, and the loaded record then
 * feeds the head, the photos and the footer. The change event of the same lease type refreshes the
 * record. Without an `appointId` a plain message takes the place of the whole survey.
 */
import { StyleSheet, Text, View } from 'react-native';

import { leases } from '../../business/houses/leases';
import { readDetails } from '../../business/targets/readDetails';
import { useAppEvent } from '../../core/events';
import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import type { AppointAuditDetail } from '../../domain/surveys/surveyRecords';
import { DetailSection } from '../../widgets/details/DetailSection';
import { useRecord } from '../../widgets/details/useRecord';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { AuditFooter } from './AuditFooter';
import { AuditHead } from './AuditHead';
import { PhotoTiles, VideoTile } from './SurveyTiles';

/** A survey that the office has refused, with the reasons and a button for a new one. */
export function AuditDetails({ route }: ScreenProps<'AuditDetails'>) {
  const { relateInfo } = route.params.msgItem;
  // If the info can't be read, the empty object leaves all three values undefined, so the hooks
  // below still run.
  const { roomId, appointId, roomTentSaleType } = readDetails(relateInfo) ?? {};
  // Whatever isn't `SALE`, a missing type included, is treated as a rent.
  const leaseTypeEnum = roomTentSaleType === 'SALE' ? 'SALE' : 'RENT';
  const lease = leases[leaseTypeEnum];
  const rejected = useRecord(lease.rejectedSurvey, appointId ? { appointId } : null);
  useAppEvent(lease.changed, rejected.refresh);
  const { record, status, isLoading, retry } = rejected;
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (!appointId) {
    return (
      <Page title="审核详情">
        <Text style={styles.unreadable}>无法读取这条消息的内容</Text>
      </Page>
    );
  }

  // The footer needs the record for its type and the `roomId` for the house, and without a
  // `roomId` a press on the head does nothing. A record that is there is shown whatever the status
  // says, because it is tested first.
  return (
    <Page
      title="审核详情"
      footer={
        !!record && !!roomId && <AuditFooter type={record.roomOperateType} {...{ leaseTypeEnum, roomId }} />
      }
    >
      {record ? (
        <ScrollView contentContainerStyle={styles.page}>
          <AuditHead
            detail={record}
            onPress={() => roomId && push(lease.detail, { roomId, pageType: 'myHouse' })}
          />
          <Photos detail={record} />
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

function Photos({ detail }: { detail: AppointAuditDetail }) {
  // A record without images gives an empty list. `imageData` keeps the order of the tiles, so the
  // index of a pressed tile points at the same photo in it.
  const photos = detail.appointImageModel ?? [];
  return (
    <DetailSection title="审核不通过的实勘">
      <View style={styles.survey}>
        <PhotoTiles
          photos={photos}
          words={({ rejectReasonDesc }) => rejectReasonDesc}
          bandAt="top"
          onPress={(curentIndex) =>
            push('LookPhotoModal', {
              imageData: photos.map(({ imgUrl }) => sizedImage(imgUrl, '712x424')),
              curentIndex,
              hasSaveImg: false,
            })
          }
        />
        <VideoTile video={detail.appointVideoModel} />
      </View>
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  unreadable: { marginTop: 160, textAlign: 'center', fontSize: text.normal, color: colors.muted },
  survey: { gap: space.medium },
  page: { paddingBottom: space.large, backgroundColor: colors.surface },
});
