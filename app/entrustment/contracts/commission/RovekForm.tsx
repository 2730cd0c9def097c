/*
 * Collects a reason and evidence in a `ReasonForm` and posts them to the endpoint that also takes
 * new contracts. Once they are sent, houses for sale are reported as changed, and the contract's
 * form underneath is closed too.
 */
import { recordChanged } from '../../../business/recordChanged';
import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import { closeRoute } from '../../../core/navigation/navigation';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { cleanText } from '../../../core/tool/texts';
import { ReasonForm } from '../../../widgets/forms/reasons/ReasonForm';

/** Asks the office to end a sales contract early. */
export function RovekForm({ route: { params } }: ScreenProps<'RovekForm'>) {
  // `key` is the route of the contract's form, not of this one. The house may come without a
  // `committeeId`, and then its `roomId` names the record.
  const { roomKivDetail: house, key } = params;
  return (
    <ReasonForm
      record={house.committeeId ?? house.roomId}
      about={house.roomNo}
      title="撤销委卖"
      saveText="发起撤销"
      saveAt="foot"
      label="撤销理由"
      placeholder="请填写撤销理由，1-100字以内"
      missingText="请填写撤销理由"
      maxLength={100}
      clean={cleanText}
      evidence={{
        note: '(支持pdf,jpg,png,bmp,格式; 小于5MB)',
        missingText: '请上传证据',
        images: { maximum: 20, typeList: [{ id: 'REVOKE', name: '证据' }] },
      }}
      send={async ({ reason, images }, signal) => {
        // No `committeeId` is sent, so the contract is identified by its house. The pictures are
        // labelled 'REVOKE', a kind that `storedCommission` leaves out of the contract's form.
        const revocation = {
          roomNo: house.roomNo,
          roomId: house.roomId,
          revoke: true,
          revokeRemark: reason,
          images: images.map(({ imgUrl, directionEnum }) => ({
            imgUrl,
            directionEnum,
            committeeImageTypeEnum: 'REVOKE' as const,
          })),
        };
        await post(APIS.saveSaleCommittee, revocation, signal);
        return true;
      }}
      doneText="保存成功，请耐心等待审核结果!"
      tellOthers={() => recordChanged.house('SALE', house.actualUseEnum)}
      // There is no use in changing a contract that is about to end, so the form below closes too.
      goOn={() => closeRoute(key)}
    />
  );
}
