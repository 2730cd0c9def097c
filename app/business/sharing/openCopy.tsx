/*
 * Opens a dialog that offers a text about something shared, puts the confirmed text on the
 * clipboard and reports the copy to the statistics. The dialog hands the finished text to `onCopy`
 * and gets back whether copying worked.
 */
import { copyText } from '../../core/native/copyText';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { Shared } from '../../domain/sharing';
import { openDialog } from '../../widgets/dialogs/windows/openDialog';
import { profileOf } from '../shared-facts/profile';
import { ShareCopyModal } from './ShareCopyModal';

/** Offers to copy a text about something. `pageType` is the list from which the broker came. */
export const openCopy = (shared: Shared, pageType?: string) =>
  openDialog<void>((visible, close) => (
    <ShareCopyModal
      visible={visible}
      shared={shared}
      onClose={close}
      onCopy={(text) => {
        const isCopied = copyText(text, profileOf(shared).name + '文案已复制到剪贴板');
        // Only a copy that worked is counted. The result also goes back to the modal, which needs
        // it to keep the choice after a failure.
        if (isCopied) trackCopy(shared, pageType);
        return isCopied;
      }}
    />
  ));

function trackCopy({ sharePageType }: Shared, pageType?: string) {
  // What is shared is settled before `pageType` is looked at: a building copied from the 'house'
  // list still counts as COPY_GARDEN_INFO. For the rest, an absent or different `pageType` sends
  // nothing.
  if (sharePageType === 'WEBSITE') return;
  if (sharePageType === 'GARDEN') return sendBuryingPointAndSave('ROOM', 'GARDEN', 'COPY_GARDEN_INFO');
  if (pageType === 'house') sendBuryingPointAndSave('ROOM', 'ROOM_OPERATION', 'COPY_ROOM_INFO');
  if (pageType === 'invalidHouse') sendBuryingPointAndSave('ROOM', 'DATA_DISK', 'COPY_ROOM_INFO');
}
