/*
 * Hands a `ReasonForm` everything it needs to send an objection: the texts, the limits for
 * evidence, the request and a test of whether the objection has arrived. The text becomes
 * `remark`, and pictures and videos are joined into one list, `fileModels`. The type of lease
 * chooses the address of the request and which kind of houses is told of the change.
 */
import { leases } from '../../business/houses/leases';
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { cleanText } from '../../core/tool/texts';
import { ReasonForm } from '../../widgets/forms/reasons/ReasonForm';
import { evidencePictures, pictureFiles, videoFiles } from './evidenceFiles';

const { kindField, picks } = evidencePictures;

/** Objects, with evidence, to an application to take a house off the market. */
export function RoomApplyInValidForm({ route: { params } }: ScreenProps<'RoomApplyInValidForm'>) {
  const { data, roomKivDetail } = params;
  // Any type other than 'SALE' is handled as a rental, both in the request and in the notice to
  // other pages.
  const isSale = roomKivDetail.leaseTypeEnum === 'SALE';
  // Without an application id, null or undefined, the house's id names the record instead.
  return (
    <ReasonForm
      record={data.applyInvalidId ?? roomKivDetail.roomId}
      about={roomKivDetail.roomNo}
      title="提交证据"
      saveText="提 交"
      saveAt="foot"
      label="说明"
      placeholder="请输入你要说明的内容"
      missingText="请输入说明"
      clean={cleanText}
      evidence={{
        note: '（以下内容至少上传一项，此证据仅品质可见）',
        missingText: '至少上传一种证据（图片/视频）',
        images: { label: '最多9张，每张图片小于5M', kindField, picks },
        videos: { label: '最多3个，每个视频20M以内' },
      }}
      send={({ reason, images, videos }, signal) =>
        post(
          isSale ? APIS.confirmRoomApplyInValidSale : APIS.confirmRoomApplyInValid,
          { ...data, remark: reason, fileModels: [...pictureFiles(images), ...videoFiles(videos)] },
          signal,
        )
      }
      isThere={async (_, signal) => {
        const { roomId, leaseTypeEnum } = roomKivDetail;
        // The house is loaded anew, as the record in the parameters still shows the state before
        // sending. The answer is true once the application no longer waits as 'TO_CONFIRM', and
        // also when the house has no application at all.
        const house = await get(leases[leaseTypeEnum].record, { roomId }, signal);
        return house.roomApplyInvalidForRoomDetailVO?.roomApplyInvalidStatusEnum !== 'TO_CONFIRM';
      }}
      // No toast, because the house below shows that the application is gone.
      doneText=""
      failedText="提交失败，请稍后再试"
      tellOthers={() => recordChanged.endOfHouse(isSale ? 'SALE' : 'RENT')}
    />
  );
}
