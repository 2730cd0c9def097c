import { useEffect, useEffectEvent } from 'react';

import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { sendBuryingPointAndSave } from '../../core/usage';
import { items } from '../../domain/enumItems';
import { roomStatuses } from '../../domain/houses/houses';
import type { Check } from '../../widgets/forms/checks';
import { useKeptForm } from '../../widgets/forms/drafts/useKeptForm';
import { isMissing } from '../../widgets/forms/faults';
import { FormPage } from '../../widgets/forms/FormPage';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormSection } from '../../widgets/forms/FormSection';
import { useSubmit } from '../../widgets/forms/useSubmit';
import type { UploadedImage, UploadedVideo } from '../../widgets/uploads/uploadedFiles';
import { HouseSummary } from '../HouseSummary';

type Ending = {
  roomStatusEnum: 'RENTED' | 'SOLD' | 'INFORMATION';
  remark: string;
  images: UploadedImage[];
  videos: UploadedVideo[];
};

const endings = {
  RENT: { path: APIS.roomApplyForInvalid, states: items(roomStatuses, 'RENTED', 'INFORMATION') },
  SALE: { path: APIS.roomApplyForInvalidSale, states: items(roomStatuses, 'SOLD', 'INFORMATION') },
} as const;

const checks: Check<Ending>[] = [['remark', isMissing, '请输入备注内容']];

const evidence: FormRow<Ending>[] = [
  {
    label: '图片',
    note: '（最多9张，每张图片5M以内）',
    kind: 'images',
    field: 'images',
    url: APIS.file,
    maximum: 9,
  },
  { label: '视频', note: '（最多3个，每个视频20M以内）', kind: 'videos', field: 'videos', maximum: 3 },
];

/** Asks the office to take a house off the market. */
export function HouseInvalid({ route: { params } }: ScreenProps<'HouseInvalid'>) {
  const { roomId, detail, eventName } = params;
  const { roomNo, actualUseEnum, roomStatusEnumDesc } = detail;
  const { path, states } = endings[detail.leaseTypeEnum] ?? endings.RENT;
  const { form, change } = useKeptForm<Ending>({
    roomStatusEnum: states[0].id as Ending['roomStatusEnum'],
    remark: '',
    images: [],
    videos: [],
  });

  const record = (event: string, more = {}) =>
    void sendBuryingPointAndSave('ROOM', 'ROOM_INVALID_TRANSFER', event, {
      房源ID: roomId,
      房源编号: roomNo,
      ...more,
    });
  const begin = useEffectEvent(() => record('CLICK_TURN_INVALID'));
  useEffect(() => begin(), []);

  const { submit, ...busy } = useSubmit({
    form,
    checks,
    async send({ images, videos, ...ending }, signal) {
      const body = {
        ...ending,
        roomId,
        roomNo,
        images: images.map(({ imgUrl }) => imgUrl),
        videos: videos.map(({ videoUrl }) => videoUrl),
      };
      if (!(await post(path, body, signal))) throw new Explained('提交失败，请稍后再试');
    },
    doneText: '提交成功，请耐心等到处理结果',
    onDone() {
      record('确认转无效', {
        原房源状态: roomStatusEnumDesc,
        变更后的房源状态: roomStatuses[form.roomStatusEnum],
      });
      if (eventName) emit(eventName, actualUseEnum);
    },
    closes: true,
  });

  const reason: FormRow<Ending>[] = [
    {
      label: '房源状态',
      title: '选择房源状态',
      kind: 'select',
      field: 'roomStatusEnum',
      options: states,
      onScreen: true,
      required: true,
    },
    {
      key: 'remark',
      kind: 'longText',
      field: 'remark',
      placeholder: '请填写申请转无效原因',
      maxLength: 200,
    },
  ];
  return (
    <FormPage title="申请转无效" {...busy} buttons={[{ text: '提交', onPress: submit }]}>
      <HouseSummary house={detail} note={`拓房人：${detail.expandName ?? ''}`} />
      <FormSection>
        <FormRows rows={reason} form={form} onChange={change} />
      </FormSection>
      <FormSection title="上传证据" note="（选填项，此证据仅品质可见，若需上传音频请使用电脑端）">
        <FormRows rows={evidence} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}
