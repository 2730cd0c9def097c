/*
 * Loads one appointment by its id and shows its photos, house, contacts, facts and the acts open
 * to the broker. The appointment comes first: its garden and room ids feed two further queries,
 * one for the address and one for whether the acts may be offered. The right to edit decides on
 * the footer and on the upload button over the photos. Both of these take their acts from the
 * `acts` table, which opens the form or the cancel screen with the whole appointment.
 */
import { StyleSheet, View } from 'react-native';

import { CoverPictures } from '../../business/houses/CoverPictures';
import { listChanged } from '../../business/recordChanged';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { sizedImage } from '../../core/http/pictureAddress';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { push } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import type { AppointRecord } from '../../domain/surveys/appointments';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { BarButton } from '../../widgets/details/BarButton';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useNewerThanList } from '../../widgets/details/useNewerThanList';
import { type RecordQuery, useRecord } from '../../widgets/details/useRecord';
import { stateOf } from '../../widgets/page/status/statuses';
import { SurveyHouse } from './SurveyHouse';
import { acts, GREY } from './surveyActs';
import { surveyFacts, contactFacts } from './surveyFacts';

const link = { text: '查看', icon: 'jiantou' } as const;

/** An appointment for a survey: the house, its contacts and what can be done. */
export function ReserveDetail({ route: { params } }: ScreenProps<'ReserveDetail'>) {
  const { appointId } = params;
  const query = useRecord(APIS.getAppointDetail, { appointId });
  // The event lets other screens have this page load again without holding a reference to it.
  useAppEvent('refreshAppointDetail', query.refreshAll);
  // The id comes from the route, so the status is the only thing here that the loaded record
  // contributes to what the list is told.
  useNewerThanList(
    query.record,
    ({ appointStatusEnum }) => ({ appointId, appointStatusEnum }),
    listChanged.survey,
  );

  // There is no record until the first load ends. The empty object then leaves all three ids
  // undefined, and the two queries below get `false` instead of fields. They can't be put behind
  // an `if`, because React needs the same hooks in the same order on each render.
  const { gardenId, cityCode, roomId } = query.record ?? {};
  const garden = useRecord(APIS.getGardenDetail, !!gardenId && { gardenId, cityCode });
  const allowance = useRecord(APIS.checkAllowReplenishImg, !!roomId && { appointId, roomId });
  const mayEdit = useRights().holds('KIV_EDIT_APPOINT');

  return (
    <DetailPage
      query={query}
      title="房源详情"
      media={(appointment) => <Photos appointment={appointment} mayEdit={mayEdit} />}
      footer={(appointment) => mayEdit && <Acts appointment={appointment} allowance={allowance} />}
    >
      {(appointment) => {
        // Worked out before the markup because an empty result drops the whole section, title
        // included.
        const contacts = contactFacts(appointment);
        return (
          <>
            <SurveyHouse appointment={appointment} />
            {contacts.length > 0 && (
              <DetailSection title="联系人信息">
                <FactTable facts={contacts} empty="--" />
              </DetailSection>
            )}
            <DetailSection title="预约信息">
              <FactTable facts={surveyFacts(appointment, garden.record?.gardenLocation)} empty="--" />
            </DetailSection>
            <DetailSection title="进展">
              <FactTable
                facts={[
                  { ...link, label: '跟进信息', press: () => push('ReserveFollow', { appointId }) },
                  { ...link, label: '操作记录', press: () => push('ReserveOperationRecord', { appointId }) },
                ]}
              />
            </DetailSection>
          </>
        );
      }}
    </DetailPage>
  );
}

/**
 * The pictures of the house, with an upload button laid over them while there are none. `photos`,
 * `urls` and the type names in `enlarge` are mapped from one array in one order, so an index
 * pressed in `CoverPictures` points to the same photo in all of them. Filtering just one of them
 * would put the wrong type under a photo.
 */
function Photos({ appointment, mayEdit }: { appointment: AppointRecord; mayEdit: boolean }) {
  const photos = appointment.appointImageModel ?? [];
  const urls = photos.map(({ imgUrl }) => sizedImage(imgUrl, '750x556'));
  // All three must hold. The status check also guards the button below, which presses the first
  // act of `TO_SHOOT`.
  const canUpload = !urls.length && mayEdit && appointment.appointStatusEnum === 'TO_SHOOT';
  const enlarge = (curentIndex: number) =>
    push('LookPhotoModal', {
      imageData: urls,
      curentIndex,
      appointImageType: photos.map(({ appointImageTypeEnumDesc }) => appointImageTypeEnumDesc ?? ''),
      hasSaveImg: true,
    });
  return (
    <View>
      <CoverPictures urls={urls} none="暂无图片" onPress={enlarge} />
      {canUpload && (
        <View style={styles.upload}>
          <ThemedButton
            type="highlight"
            width={100}
            height={32}
            onPress={() => acts.TO_SHOOT![0].press(appointment)}
          >
            立即上传
          </ThemedButton>
        </View>
      )}
    </View>
  );
}

type ActsProps = { appointment: AppointRecord; allowance: RecordQuery<boolean> };

/**
 * Shows nothing if the status has no acts, or as long as the allowance is neither granted nor
 * failed. For `TO_SHOOT`, a granted allowance gives two buttons, and a refused or pending one
 * gives none. A failed query gives a single grey button that tries again, so a failure doesn't
 * look like a refusal.
 */
function Acts({ appointment, allowance }: ActsProps) {
  // A missing status and a status that the table doesn't list both end as an empty array.
  const offered = (appointment.appointStatusEnum && acts[appointment.appointStatusEnum]) || [];
  const hasFailed = !!allowance.status && stateOf(allowance.status).hasFailed;
  if (!offered.length || (!hasFailed && !allowance.record)) return null;
  return (
    <View style={styles.acts}>
      {hasFailed ? (
        <BarButton label="操作按钮加载失败，点击重试" color={GREY} onPress={allowance.retry} />
      ) : (
        offered.map(({ label, color, press }) => (
          <BarButton key={label} label={label} color={color} onPress={() => press(appointment)} />
        ))
      )}
    </View>
  );
}

/**
 * `upload` spans the full width over the pictures, 60 above their bottom edge, and takes no room
 * in the layout.
 */
const styles = StyleSheet.create({
  upload: { position: 'absolute', left: 0, right: 0, bottom: 60, alignItems: 'center' },
  acts: { flexDirection: 'row' },
});
