/*
 * Shows the complaint form and ties one record of fields to the lookup of the accused. The fields
 * form the key of the query from `accusedOf`. Its answer, or the person picked in its place, goes
 * both to the rows and to `useFiling`. Changes run through `follow`, which empties what no longer
 * fits, so a new choice can start another lookup by itself. Usage is ended with either "取消" on
 * leaving or "成功" from the filing callback.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { Text, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { queryClient } from '../../core/queryClient';
import { joined } from '../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../core/usage';
import { usePageUsage } from '../../core/usePageUsage';
import { useWork } from '../../core/useWork';
import { isCommission } from '../../domain/complaints/complaints';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { evidenceRows, proofLists } from '../../widgets/forms/reasons/evidence';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { accusedOf } from './accused';
import { follow, startOf } from './complaintFields';
import { complaintRows } from './complaintRows';
import { useFiling } from './useFiling';

/** Reports what a broker or a rental company has done wrong. */
export function ComplainForm({ route: { params = {} } }: ScreenProps<'ComplainForm'>) {
  const { entrance, roomKivDetail: house, from } = params;
  // Without a house both keys are still sent, with empty strings.
  const about = { 房源ID: house?.roomId ?? '', 房源编号: house?.roomNo ?? '' };
  const endUsage = usePageUsage('ROOM', 'COMPLAINTS', 'SUBMIT_COMPLAINTS');
  useEffect(() => {
    if (entrance === 'NOTE')
      sendBuryingPointAndSave('ROOM', 'APPOINT', '进入投诉举报页面', { ...about, 投诉入口: from });
    // Sent once, for the house that opened the form.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // `record` is built from how the form was opened and not from the fields, so it stays the same
  // while the broker changes the house or the type.
  const complaint = useRecordForm({
    record: joined(
      [entrance, house?.roomId, params.noteItem?.roomNoteId, params.packgeDetail?.orderPackageRelationId],
      ' ',
    ),
    start: () => startOf(params),
    // It may have been about another house than the one that he has come to complain about.
    offer: house ? undefined : '上次有未保存的投诉，是否继续填写？',
    lists: proofLists,
    follow,
    // A swipe reports nothing here. Otherwise the extra point for `STALKER` goes out before the
    // usage is ended.
    onLeave(_, isSwiped) {
      if (isSwiped) return;
      if (entrance === 'STALKER')
        sendBuryingPointAndSave('线索管理', '潜客包', '发起投诉', { 操作结果: '取消' });
      endUsage({ ...about, 操作结果: '取消' });
    },
  });

  const { form, change } = complaint;

  // Runs once both house and type are set, because the house's relation names the people and the
  // type decides which of them counts.
  const answering = useQuery({ ...accusedOf(form), enabled: !!form.house && !!form.type });
  // The next complaint must load anew who is responsible for the house.
  useEffect(() => () => queryClient.removeQueries({ queryKey: ['complaint'], type: 'inactive' }), []);
  // A picked person wins over the one looked up, while the company comes from the lookup alone.
  // `isLooking` holds only as long as there is no answer for the present key, so a repeated fetch
  // behind an existing answer doesn't count.
  const accused = {
    company: answering.data?.company,
    person: form.picked ?? answering.data?.person,
    isLooking: answering.isFetching && !answering.data,
  };
  const work = useWork();
  const { submit, ...page } = useFiling(complaint, accused, params, () =>
    endUsage({ ...about, 操作结果: '成功' }),
  );

  return (
    <FormPage
      title="发起投诉"
      {...page}
      head={<Warning />}
      right={
        <ThemedButton type="text" onPress={submit}>
          确定
        </ThemedButton>
      }
    >
      <FormSection title="基本信息">
        <FormRows rows={complaintRows(params, accused, work)} form={form} onChange={change} />
      </FormSection>
      <FormSection title="上传证据">
        <FormRows rows={evidenceRows(evidenceFor(form.reason))} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}

const Warning = () => (
  <View style={FormStyles.headerTips}>
    <Text style={FormStyles.tipsTitle}>友情提示：</Text>
    <Text style={FormStyles.tipsText}>严禁捏造事实进行恶意举报，一经发现将根据相关规定进行处罚！</Text>
  </View>
);

/** A sales contract has many pages. */
function evidenceFor(reason: string) {
  // The number in the label and `maximum` tell the same limit and have to change together: a
  // commission reason such as `COMMITTEE_FALSE` gives 20, `ENTRUST_FALSE` gives 9.
  const [label, maximum] = isCommission(reason)
    ? ['图片(支持PDF图片，图片最多20张)', 20]
    : ['图片(最多9张)', 9];
  // The casts are needed because the destructured array types each element as string or number.
  return {
    images: {
      label: label as string,
      maximum: maximum as number,
      typeList: [{ id: 'COMPLAIN', name: '证据' }],
    },
    videos: { label: '视频(最多3个)' },
  };
}
