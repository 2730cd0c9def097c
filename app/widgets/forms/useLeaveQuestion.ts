import { useNavigation } from '@react-navigation/native';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { confirm } from '../dialogs/confirm';

type Options = {
  /** Runs before the form closes. */
  onLeave?: () => void;
  /** Off where the back key closes the form at once. */
  asksOnBackKey?: boolean;
};

/** Asks before what was typed is thrown away. Answers what the page's back arrow has to do. */
export function useLeaveQuestion(isChanged: boolean, { onLeave, asksOnBackKey = true }: Options = {}) {
  const navigation = useNavigation();

  async function leave() {
    const title = '离开将会丢失已编辑的内容，是否确定要离开？';
    if (isChanged && !(await confirm({ title }))) return;
    onLeave?.();
    navigation.goBack();
  }

  useHardwareBack(() => {
    if (!asksOnBackKey || !isChanged || !navigation.isFocused()) return false;
    void leave();
    return true;
  });

  return leave;
}
