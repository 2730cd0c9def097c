/*
 * Draws a customer as a card in a list: name and tags, wishes, time of his call, viewing plan and
 * last follow-up. Whether `onRelate` is given decides between two modes. Without it, a tap records
 * the visit and opens the customer, and a call button may lie over the texts. With it, the card
 * can't be opened, the plan is read-only, and a button hands the customer to the caller unless he
 * already has a plan.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { lightsUpLate } from '../../../core/native/touch/lightsUpLate';
import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import { breakable } from '../../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { CustomerListRecord } from '../../../domain/customers/customerOrder';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { dialCustomer, useCanDial } from '../dialCustomer';
import { canHavePlan, demandSummary, stateTag } from '../customerTexts';
import { CustomerTag } from '../CustomerTag';
import { LastFollowUp } from './LastFollowUp';
import { PlanLine } from './PlanLine';

/**
 * The customer together with the summary of his wishes as the row worked it out, so the receiver
 * needn't build it again.
 */
export type RelatedCustomer = CustomerListRecord & { customerDemand: string };

type Props = {
  item: CustomerListRecord;
  /** Leaves out the last follow-up, as in search results. */
  searchType?: boolean;
  /** Shows a button to choose this customer. Then a tap doesn't open him. */
  onRelate?: (customer: RelatedCustomer) => void;
};

export function CustomerListRow({ item, searchType, onRelate }: Props) {
  // Leaders also see their team's customers, but not their phone numbers.
  const canDial = useCanDial(item) && !!item.linkManTelephone;
  const { orderFollowInfoModel: followUp, orderFollowTypeEnum } = item;
  // Kept as it is for `onRelate`; only the text on the screen goes through `breakable`. An empty
  // summary shows as "-".
  const demand = demandSummary(item);
  // Undefined while a customer is being chosen. That one value takes the button role from the
  // texts, disables them and leaves the last follow-up without a handler.
  const open = onRelate ? undefined : () => openCustomer(item);

  // The inner view without a style is what the call and choose buttons are placed against, since
  // absolute positions count from the parent. Without it they would move to the edges of the whole
  // card, over the plan or the follow-up.
  return (
    <View style={styles.card}>
      <View>
        <Pressable {...lightsUpLate} role={open && 'button'} disabled={!open} onPress={open} style={touched}>
          <View style={[styles.title, !!onRelate && styles.besideButton]}>
            <Text numberOfLines={1} style={styles.name}>
              {item.linkManName}
            </Text>
            <Tags order={item} />
          </View>
          <Fact label="意向" lines={2} isBesideButton={canDial}>
            {breakable(demand) || '-'}
          </Fact>
          <Fact label="来电时间">{item.callTimeDesc || '-'}</Fact>
        </Pressable>
        {/* Over the texts and not inside: one button can't hold another. */}
        {!onRelate && canDial && <CallButton order={item} />}
        {onRelate && item.planStatus && (
          // A customer can't have two plans.
          <Text style={[styles.relate, styles.hasPlan]}>已有看房方案</Text>
        )}
        {onRelate && !item.planStatus && (
          <View style={styles.relate}>
            <ThemedButton
              type="primary"
              radius
              width={92}
              height={28}
              fontStyle={styles.relateText}
              onPress={() => onRelate({ ...item, customerDemand: demand })}
            >
              关联该客户
            </ThemedButton>
          </View>
        )}
      </View>
      {canHavePlan(item) && (
        <View style={styles.plan}>
          <Text style={styles.fact}>看房方案：</Text>
          <PlanLine order={item} isReadOnly={!!onRelate} />
        </View>
      )}
      {!searchType && followUp && orderFollowTypeEnum !== 'DEAL' && (
        <LastFollowUp followUp={followUp} onPress={open} />
      )}
    </View>
  );
}

/**
 * Only the id is passed on, not the record that the row already has.
 */
function openCustomer({ orderId }: CustomerListRecord) {
  sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER', 'ENTER_CUSTOMER_DETAIL', {
    订单id: orderId,
  });
  push('CustomerDetails', { orderId });
}

/**
 * `CustomerTag` draws nothing for an empty text, so no tag needs a condition here. A shared
 * customer shows 合作客 in place of his type, and the state turns grey once nothing more is to be
 * done.
 */
function Tags({ order }: { order: CustomerListRecord }) {
  const state = stateTag(order);
  return (
    <>
      <CustomerTag tone="blue">{order.cooperation ? '合作客' : order.customerTypeEnumDesc}</CustomerTag>
      <CustomerTag tone={state.isOver ? 'grey' : 'green'}>{state.text}</CustomerTag>
      <CustomerTag tone="red">{order.orderRequirementTypeEnumDesc}</CustomerTag>
    </>
  );
}

/**
 * Shown only if `canDial` holds, which is where the rights and the presence of a number are
 * checked; the button itself checks neither. The slop of 8 on every side makes the 36 wide circle
 * 52 wide to the finger.
 */
const CallButton = ({ order }: { order: CustomerListRecord }) => (
  <Pressable
    role="button"
    accessibilityLabel={'拨打' + (order.linkManName ?? '')}
    hitSlop={8}
    onPress={() => dialCustomer(order.linkManTelephone, '客户列表')}
    style={styles.call}
  >
    <IconFont name="dianhua" size={18} color={colors.active} />
  </Pressable>
);

type FactProps = { label: string; lines?: number; isBesideButton?: boolean; children: ReactNode };

/**
 * The value is nested in the label's text, so both flow as one paragraph and `lines` limits them
 * together. Two separate texts side by side would wrap on their own.
 */
const Fact = ({ label, lines = 1, isBesideButton, children }: FactProps) => (
  <Text numberOfLines={lines} style={[styles.fact, isBesideButton && styles.besideCall]}>
    {label}：<Text style={styles.value}>{children}</Text>
  </Text>
);

/**
 * `Pressable` calls this with its state, so the background changes during a touch without any
 * state in the row.
 */
const touched = ({ pressed }: { pressed: boolean }) => [styles.facts, pressed && styles.pressed];

/**
 * The paddings on the right keep texts from running under the buttons laid over them and depend on
 * their widths: 100 is the choose button's 92 and 8 of space, 44 is the call button's 36 and 8.
 * Change them together. The line height of 28 in `hasPlan` matches the height of the button that
 * it replaces.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: space.small,
    paddingVertical: space.small,
    backgroundColor: colors.surface,
  },
  facts: { gap: space.tiny, paddingVertical: space.tiny, paddingHorizontal: space.medium },
  pressed: { backgroundColor: colors.page },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  besideButton: { paddingRight: 100 },
  besideCall: { paddingRight: 44 },
  name: { flexShrink: 1, maxWidth: 90, fontSize: 16, fontWeight: 'bold', color: colors.text },
  fact: { fontSize: text.normal, lineHeight: 20, color: colors.muted },
  value: { color: colors.text },
  plan: { flexDirection: 'row', paddingHorizontal: space.medium },
  call: {
    position: 'absolute',
    right: space.medium,
    bottom: 0,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.activeGround,
  },
  relate: { position: 'absolute', top: 0, right: space.medium },
  relateText: { fontSize: text.small },
  hasPlan: { fontSize: text.small, lineHeight: 28, color: colors.faint },
});
