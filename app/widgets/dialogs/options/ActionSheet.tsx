import { ActionSheetIOS, Dimensions } from 'react-native';

import { listen } from '../../../core/events';
import { isIOS, isWeb } from '../../../core/native/platform';
import { takeTap } from '../../../core/native/touch/doubleTaps';
import { frontScreen, isInFront, onFront } from '../../../core/navigation/frontScreen';
import { openDialog } from '../windows/openDialog';
import { makeWay } from '../windows/windowTurns';
import { type Options, OptionSheet } from './OptionSheet';

/**
 * In points. Only unfolded phones are wider. An iPhone then has to know beside what its sheet opens, or the app
 * crashes, and React Native doesn't tell it.
 */
const WIDEST = 500;

/** The app's action sheet: the system's on an iPhone, our own elsewhere. */
export const ActionSheet = {
  Container: OptionSheet,
  useActionSheetIOS: true,

  /** Calls `callback` with the index of the chosen row once the sheet has closed. Only one sheet opens at a time. */
  async showActionSheetWithOptions(config: Options, callback: (index: number) => void) {
    if (hasSystemSheet()) {
      if (!takeTap()) return;
      const screen = frontScreen();
      await makeWay();
      if (screen && !isInFront(screen)) return;
      const dismiss = () => {
        stopHearing();
        ActionSheetIOS.dismissActionSheet();
      };
      const stops = [
        listen('sessionEnded', dismiss),
        onFront(() => screen && !isInFront(screen) && dismiss()),
      ];
      const stopHearing = () => stops.forEach((stop) => stop());
      ActionSheetIOS.showActionSheetWithOptions(config, (index) => {
        stopHearing();
        callback(index);
      });
      return;
    }
    callback(
      await openDialog<number>((visible, choose) => (
        <OptionSheet {...config} visible={visible} onPress={choose} />
      )),
    );
  },
};

const hasSystemSheet = () =>
  isIOS && !isWeb && ActionSheet.useActionSheetIOS && Dimensions.get('window').width <= WIDEST;
