/*
 * Lets the broker write a reason for each chosen room, remove rooms and then save or send the
 * plan. The form comes from the screen where it was begun, if there is one, or from the draft in
 * the route. Edits go through `change`, and `PlanReasonList` shows the result. Pressing the main
 * button marks the reasons with banned words and then calls `finish`, which may need
 * `askForCustomer`.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { goBack } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space, text } from '../../core/theme/theme';
import { type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import { confirm } from '../../widgets/dialogs/confirm';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useForm, useOpenForm } from '../../widgets/forms/useForm';
import { formBegunAt } from '../../widgets/forms/record/openForm';
import { isSameRoom, type PlanForm, titleRows, withBannedReason } from './planForm';
import { PlanReasonList } from './PlanReasonList';
import { useCustomerForPlan } from './useCustomerForPlan';
import { usePlanSave } from './usePlanSave';

/** The second step of a viewing plan: a reason for each room, and the customer. */
export function ViewingPlan({ route: { params } }: ScreenProps<'ViewingPlan'>) {
  const { draft, planDetail, navigationKey } = params;
  // Created even if a begun form is found, since hooks must run at each render.
  const alone = useForm(draft);
  // Looked up once and kept in state, so that the screen doesn't switch to another form during a
  // later render.
  const [begun] = useState(() => formBegunAt<PlanForm>(navigationKey));
  const plan = useOpenForm(begun ?? alone.openedForm);
  const { form, change } = plan;
  const { roomList, orderId, customerDemand, isNew } = form;

  // Gets the ids of the rooms as they are at this render, so removed rooms are no longer among
  // them.
  const askForCustomer = useCustomerForPlan(planDetail, roomList.map(planRoomId));
  const { finish, ...page } = usePlanSave(plan, askForCustomer);
  /** Ids of the rooms whose reasons hold banned words. */
  const [wrong, setWrong] = useState<string[]>([]);
  function press() {
    // Worked out at the press and not while typing. `finish` is called in either case; this just
    // decides which boxes turn red.
    setWrong(withBannedReason(roomList));
    finish();
  }

  const changeRoom = (id: string, part: Partial<PlanRoom>) =>
    change({
      roomList: roomList.map((room) => (planRoomId(room) === id ? ({ ...room, ...part } as PlanRoom) : room)),
    });
  async function remove(room: PlanRoom) {
    const question = { title: '是否删除客户想看的房源？', okText: '确认' };
    // A room that the customer wants to see needs a confirmation. Others go at once.
    if (room.isOrder && !(await confirm(question))) return;
    // Reads the latest form, because the question may have been open for a while and `roomList` is
    // the list from before it. Filtering that one could undo changes made meanwhile.
    change({ roomList: plan.latest().roomList.filter((other) => !isSameRoom(other, room)) });
  }

  // The page title follows the draft that the screen was opened with, the main button follows the
  // form. The title row is shown just for a plan with an order, as `planChecks` asks for a title
  // in that case alone.
  return (
    <FormPage
      title={draft.planId ? '编辑方案(2/2)' : '生成方案(2/2)'}
      {...page}
      buttons={[
        { text: '上一步', isMinor: true, onPress: goBack },
        { text: isNew ? '发给客户' : '保存方案', onPress: press },
      ]}
    >
      {!!customerDemand && (
        <FormSection title="客户需求">
          <Text style={styles.demand}>{customerDemand}</Text>
        </FormSection>
      )}
      {!!orderId && (
        <FormSection>
          <FormRows rows={titleRows} form={form} onChange={change} />
        </FormSection>
      )}
      <FormSection title="所选房源" isRequired>
        <PlanReasonList
          rooms={roomList}
          wrong={wrong}
          onReason={(id, reason) => changeRoom(id, { reason })}
          onFocus={(id) => setWrong((ids) => ids.filter((other) => other !== id))}
          onRemove={(room) => void remove(room)}
        />
      </FormSection>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  demand: { paddingVertical: space.medium, fontSize: text.normal, lineHeight: 20, color: colors.text },
});
