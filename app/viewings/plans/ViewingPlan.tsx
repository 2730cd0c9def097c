import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';

import { goBack } from '../../core/navigation/navigation';
import { type AnswerEvent, answerPicker } from '../../core/navigation/openPicker';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space, text } from '../../core/theme/theme';
import { planRoomId } from '../../domain/viewings/viewingPlans';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { useLeaveQuestion } from '../../widgets/forms/leaving/useLeaveQuestion';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import type { PlanDraft } from './planDraft';
import { PlanReasonList } from './PlanReasonList';
import { useCustomerForPlan } from './useCustomerForPlan';
import { usePlanEditor } from './usePlanEditor';

const titleRows: FormRow<PlanDraft>[] = [
  {
    label: '方案标题',
    kind: 'text',
    field: 'planTitle',
    placeholder: '请输入方案标题',
    maxLength: 15,
    required: true,
  },
];

/** The second step of a viewing plan: a reason for each room, and the customer. */
export function ViewingPlan({ route: { params } }: ScreenProps<'ViewingPlan'>) {
  const { draft, change, wrong, ...plan } = usePlanEditor(params.draft, params.navigationKey);
  const { orderId, customerDemand, isNew } = draft;
  useLeaveQuestion(draft.isChanged, { stepBefore: params.navigationKey });
  useHandBack(params.event, draft);
  const askForCustomer = useCustomerForPlan(params.planDetail, draft.roomList.map(planRoomId), plan.relate);

  function finish() {
    if (!plan.isComplete()) return;
    if (orderId) plan.finish();
    else void askForCustomer();
  }

  return (
    <FormPage
      title={params.draft.planId ? '编辑方案(2/2)' : '生成方案(2/2)'}
      {...plan.busy}
      buttons={[
        { text: '上一步', isMinor: true, onPress: goBack },
        { text: isNew ? '发给客户' : '保存方案', onPress: finish },
      ]}
    >
      {!!customerDemand && (
        <FormSection title="客户需求">
          <Text style={styles.demand}>{customerDemand}</Text>
        </FormSection>
      )}
      {!!orderId && (
        <FormSection>
          <FormRows rows={titleRows} form={draft} onChange={change} />
        </FormSection>
      )}
      <FormSection title="所选房源" isRequired>
        <PlanReasonList
          rooms={draft.roomList}
          wrong={wrong}
          onReason={plan.setReason}
          onFocus={plan.unmark}
          onRemove={plan.remove}
        />
      </FormSection>
    </FormPage>
  );
}

/** Answers the screen that opened this one with the plan, however the broker leaves. */
function useHandBack(event: AnswerEvent<PlanDraft>, draft: PlanDraft) {
  const handBack = useEffectEvent(() => answerPicker(event, draft));
  // Only when it has closed: he may still decide to stay.
  useEffect(() => () => handBack(), []);
}

const styles = StyleSheet.create({
  demand: { paddingVertical: space.medium, fontSize: text.normal, lineHeight: 20, color: colors.text },
});
