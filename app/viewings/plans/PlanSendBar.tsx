import { pickPlanRooms } from '../../business/plans/openPlanOfOrder';
import type { ViewingPlanRecord } from '../../domain/viewings/viewingPlans';
import { FooterButtons } from '../../widgets/forms/FooterButtons';

type Props = {
  orderId: string;
  /** Unknown until it has loaded; `null` if the customer has none */
  plan?: ViewingPlanRecord | null;
  isSending: boolean;
  onSend: () => void;
};

/** Changes the rooms of a customer's plan, or sends it to him. */
export const PlanSendBar = ({ orderId, plan, isSending, onSend }: Props) => (
  <FooterButtons
    buttons={[
      {
        text: '更新方案',
        isMinor: true,
        disabled: plan === undefined,
        onPress: () => pickPlanRooms({ orderId }),
      },
      { text: '发送客户', disabled: !plan, loading: isSending, onPress: onSend },
    ]}
  />
);
