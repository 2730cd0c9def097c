import type { ViewingPlanRecord } from '../../domain/viewings/viewingPlans';
import { FooterButtons } from '../../widgets/forms/page/FooterButtons';

type Props = {
  /** Unknown until it has loaded; `null` if the customer has none */
  plan?: ViewingPlanRecord | null;
  isSending: boolean;
  onSend: () => void;
  /** What is still being saved has to be stored before its rooms can change. */
  isWaiting: boolean;
  onChange: () => void;
};

/** Changes the rooms of a customer's plan, or sends it to him. */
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
