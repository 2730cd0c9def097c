import type { ViewingPlanRecord } from '../../domain/viewings/viewingPlans';
import { FooterButtons } from '../../widgets/forms/page/FooterButtons';

type Props = {
  /** `undefined` while it loads, `null` if the customer has no plan. */
  plan?: ViewingPlanRecord | null;
  isSending: boolean;
  onSend: () => void;
  /** The new order of the rooms is still being saved. They can be picked again after that. */
  isWaiting: boolean;
  onChange: () => void;
};

export const PlanSendBar = ({ plan, isSending, onSend, isWaiting, onChange }: Props) => (
  <FooterButtons
    buttons={[
      {
        text: '更新方案',
        color: '#4DAA63',
        disabled: plan === undefined,
        loading: isWaiting,
        onPress: onChange,
      },
      { text: '发送客户', disabled: !plan, loading: isSending, onPress: onSend },
    ]}
  />
);
