import { push } from '../../core/navigation/navigation';
import { loadPerson } from '../../core/session/person';
import { loadOr } from '../../core/storage/storage';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { Shared, SharedRecords, SharePageType, Sharing } from '../../domain/sharing';
import type { WechatCardRecord } from '../../domain/wechatCard';
import { openDialog } from '../../widgets/dialogs/windows/openDialog';
import { profileOf } from './facts/profile';
import { ShareModeModal } from './modes/ShareModeModal';
import type { ShareMode } from './modes/shareModes';
import { openShareTargets } from './targets/openShareTargets';
import { getShareFrendParams, getSharePyqParams } from './wechat/shareParams';

/** Something to show to customers. Its type decides what the record holds. */
type Item = { [Type in SharePageType]: { type: Type; data: SharedRecords[Type] } }[SharePageType];

/** Offers the ways in which something can be shown to customers, and goes the chosen one. */
export async function openShare(item: Item) {
  const sharing = await withBroker(item);
  const mode = await openDialog<ShareMode | undefined>((visible, close) => (
    <ShareModeModal visible={visible} sharing={sharing} onClose={close} />
  ));
  if (!mode) return;

  const { module } = profileOf(sharing).usage;
  void sendBuryingPointAndSave('MARKETING', module, 'DISPLAY_MODE', { 展示方式: mode.name });
  if ('screen' in mode) return push(mode.screen, sharing);
  await openShareTargets({
    sharing,
    way: mode.name,
    friend: getShareFrendParams(sharing),
    moments: getSharePyqParams(sharing),
  });
}

/** Will let the broker choose which lines about it he wants on the clipboard. */
export const openCopy = (_item: Item) => globalToast.show('“复制”正在建设中');

const withBroker = async ({ type, data }: Item): Promise<Sharing> => ({
  ...({ sharePageType: type, shareData: data } as Shared),
  personInfo: await loadPerson(),
  wechatCard: await loadOr<WechatCardRecord>('wechatCard', {}),
});
