import { OptionSheet } from '../../widgets/dialogs/options/OptionSheet';

type Props = {
  visible: boolean;
  virtualNumber?: string;
  /** Starts the call. The sheet stays open until the phone has the number. */
  onCall: () => void;
  onClose: () => void;
};

export const VirtualCallSheet = ({ visible, virtualNumber = '', onCall, onClose }: Props) => (
  <OptionSheet
    visible={visible}
    options={[`呼叫 ${virtualNumber}`, '取消']}
    cancelButtonIndex={1}
    onPress={(index) => (index ? onClose() : onCall())}
  />
);
