/*
 * Collects a new state, a reason and optional pictures and videos, and posts them as a request
 * about one house. The lease type picks the address of the request and the states on offer.
 * ReasonForm runs the steps it is given: send posts the entries, isThere looks in the house record
 * for the same reason, tellOthers announces the change, and onDone logs the old and the new state.
 */
import { useEffect, useEffectEvent } from 'react';

import { leases } from '../../business/houses/leases';
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { sendBuryingPointAndSave } from '../../core/usage';
import { items } from '../../domain/enumItems';
import { type HouseEnding, roomStatuses } from '../../domain/houses/houses';
import { ReasonForm } from '../../widgets/forms/reasons/ReasonForm';
import { HouseSummary } from '../HouseSummary';

/**
 * The order matters, because the first state is the preselected one: RENTED for a lease, SOLD for
 * a sale.
 */
const endings = {
  RENT: { path: APIS.roomApplyForInvalid, states: items(roomStatuses, 'RENTED', 'INFORMATION') },
  SALE: { path: APIS.roomApplyForInvalidSale, states: items(roomStatuses, 'SOLD', 'INFORMATION') },
} as const;

/** Asks the office to take a house off the market. */
export function HouseInvalid({ route: { params } }: ScreenProps<'HouseInvalid'>) {
  const { roomId, detail } = params;
  const { roomNo, actualUseEnum, roomStatusEnumDesc } = detail;
  // A lease type without an entry of its own is handled like RENT.
  const { path, states } = endings[detail.leaseTypeEnum] ?? endings.RENT;

  const track = (event: 'CLICK_TURN_INVALID' | '确认转无效', more = {}) =>
    sendBuryingPointAndSave('ROOM', 'ROOM_INVALID_TRANSFER', event, {
      房源ID: roomId,
      房源编号: roomNo,
      ...more,
    });
  // Reads the current params when it runs, so the effect below doesn't have to depend on them.
  const trackEntry = useEffectEvent(() => track('CLICK_TURN_INVALID'));
  // The empty list ties the entry to the opening of the screen, so later renders don't log it
  // again.
  useEffect(() => trackEntry(), []);

  // The body carries bare addresses of the uploads: two pictures become a list of two `imgUrl`
  // values, and none gives an empty list.
  return (
    <ReasonForm<{ roomStatusEnum: HouseEnding }>
      record={roomId}
      about={roomNo}
      title="申请转无效"
      saveText="提交"
      saveAt="foot"
      more={{ roomStatusEnum: states[0].id as HouseEnding }}
      rows={[
        {
          label: '房源状态',
          title: '选择房源状态',
          kind: 'select',
          field: 'roomStatusEnum',
          options: states,
          onScreen: true,
          required: true,
        },
      ]}
      placeholder="请填写申请转无效原因"
      missingText="请输入备注内容"
      maxLength={200}
      clean={(typed) => typed.trim()}
      evidence={{
        note: '（选填项，此证据仅品质可见，若需上传音频请使用电脑端）',
        images: { label: '图片', note: '（最多9张，每张图片5M以内）' },
        videos: { label: '视频', note: '（最多3个，每个视频20M以内）' },
      }}
      send={({ roomStatusEnum, reason, images, videos }, signal) =>
        post(
          path,
          {
            roomStatusEnum,
            remark: reason,
            roomId,
            roomNo,
            images: images.map(({ imgUrl }) => imgUrl),
            videos: videos.map(({ videoUrl }) => videoUrl),
          },
          signal,
        )
      }
      isThere={async ({ reason }, signal) => {
        // Reads the record that belongs to the lease type, since rented and sold houses are looked
        // up through separate entries.
        const house = await get(leases[detail.leaseTypeEnum].record, { roomId }, signal);
        // Must match exactly. If "已卖" was sent, a record with "已卖" counts as arrived, while a
        // house without a request gives undefined and doesn't match.
        return house.roomApplyInvalidForRoomDetailVO?.applyInvalidRemark === reason;
      }}
      doneText="提交成功，请耐心等到处理结果"
      failedText="提交失败，请稍后再试"
      tellOthers={() => recordChanged.endOfHouse(detail.leaseTypeEnum, actualUseEnum)}
      onDone={({ roomStatusEnum }) =>
        track('确认转无效', {
          原房源状态: roomStatusEnumDesc,
          变更后的房源状态: roomStatuses[roomStatusEnum],
        })
      }
    >
      <HouseSummary house={detail} note={`拓房人：${detail.expandName || '--'}`} />
    </ReasonForm>
  );
}
