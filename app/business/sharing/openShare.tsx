/*
 * Runs the sharing dialog from the choice of a mode to its result. While the broker chooses, his
 * person and business card are loaded and joined to what is shared. The chosen mode then either
 * opens its own screen with that `Sharing`, or the target sheet with one payload for a friend and
 * one for the moments.
 */
import { push } from '../../core/navigation/navigation';
import { loadPerson } from '../../core/session/person';
import { businessCard } from '../../core/session/businessCard';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { Shared, Sharing } from '../../domain/sharing';
import { openDialog } from '../../widgets/dialogs/windows/openDialog';
import { profileOf } from '../shared-facts/profile';
import { ShareModeModal } from './modes/ShareModeModal';
import type { ShareMode } from './modes/shareModes';
import { openShareTargets } from './targets/openShareTargets';
import { getShareFrendParams, getSharePyqParams } from './wechat/shareParams';

/** Lets the broker choose how to share something, and does it. */
export async function openShare(shared: Shared) {
  // Not awaited here, so the dialog opens at once. The modal gets the same promise, and it is
  // awaited below before its data is used.
  const loading = withBroker(shared);
  const mode = await openDialog<ShareMode | undefined>((visible, close) => (
    <ShareModeModal visible={visible} loading={loading} onClose={close} />
  ));
  if (!mode) return;

  const sharing = await loading;
  const { module } = profileOf(sharing).usage;
  sendBuryingPointAndSave('MARKETING', module, 'DISPLAY_MODE', { 展示方式: mode.name });
  // Besides choosing the path, this check narrows the type: below it `mode.name` can only be
  // '微信分享', which `way` accepts.
  if ('screen' in mode) return push(mode.screen, sharing);
  await openShareTargets({
    sharing,
    way: mode.name,
    friend: getShareFrendParams(sharing),
    moments: getSharePyqParams(sharing),
  });
}

/**
 * One after the other: the card is asked for once the person is there. If either rejects, so does
 * the whole promise.
 */
const withBroker = async (shared: Shared): Promise<Sharing> => ({
  ...shared,
  personInfo: await loadPerson(),
  wechatCard: await businessCard(),
});
