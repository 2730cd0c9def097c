/*
 * Offers the two displays of the chat list as radio rows in a panel. When `isBlacklist` is true,
 * 'chat' compares true with false and stays plain, while 'blacklist' is marked. A press reports
 * the display and leaves the closing to the owner.
 */
import { DropPanel } from './DropPanel';
import { PanelRow } from './PanelRow';

type Display = 'chat' | 'blacklist';

type Props = { isBlacklist: boolean; onChoose: (display: Display) => void; onClose: () => void };

const entries: { display: Display; name: string }[] = [
  { display: 'chat', name: '显示聊天' },
  { display: 'blacklist', name: '显示黑名单' },
];

/** Chooses between all chats and the blacklist. */
export const ChatFilter = ({ isBlacklist, onChoose, onClose }: Props) => (
  <DropPanel onClose={onClose}>
    {entries.map(({ display, name }) => (
      <PanelRow
        key={display}
        name={name}
        isMarked={isBlacklist === (display === 'blacklist')}
        onPress={() => onChoose(display)}
      />
    ))}
  </DropPanel>
);
