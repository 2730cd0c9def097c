/*
 * Draws the search bar with the menu of search kinds in front of the text box. It keeps no text or
 * kind itself: both come from `search`, and every change goes back there. The search key and the
 * button both end in `submit`. Its own work is to give the focus back to the box after the kind
 * has changed.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { isWeb } from '../../core/native/platform';
import type { TextEntryRef } from '../../core/typing/TextEntry';
import { whenFocused } from '../../core/typing/windowFocus';
import type { SearchKind } from '../../domain/houses/houseTypeTabs';
import { OptionMenu } from '../../widgets/dialogs/options/OptionMenu';
import { whenStill } from '../../widgets/dialogs/windows/windowTurns';
import { SearchBar } from '../../widgets/search/SearchBar';
import type { HouseSearch } from './useHouseSearch';

type Props = { search: HouseSearch; kinds: readonly SearchKind[] };

export function SearchHeader({ search, kinds }: Props) {
  const { typing, kind, changeKind, submit } = search;
  const box = useRef<TextEntryRef>(null);
  // The ref is empty until the box is mounted, and this may run late, after a wait, so a missing
  // box is simply skipped.
  const type = () => box.current?.focus();

  // Starts with the first kind, so opening the page does not count as a change and does not move
  // the focus.
  const typedFor = useRef(kind);
  useEffect(() => {
    // A browser gives the focus back to the menu.
    if (isWeb || typedFor.current === kind) return;
    // Noted before the wait begins, so another run of the effect for the same kind returns early
    // and asks for the focus only once.
    typedFor.current = kind;
    // The menu has closed the keyboard, and is only just closing itself.
    whenStill(() => whenFocused(type));
  }, [kind]);

  return (
    <SearchBar
      ref={box}
      before={
        <OptionMenu
          accessibilityLabel={`按${kind.label}搜索`}
          value={kind.value}
          dataSource={kinds}
          position={{ left: 60, top: 40 }}
          onChange={changeKind}
          style={styles.kind}
        />
      }
      accessibilityLabel="搜索关键字"
      maxLength={25}
      value={typing.text}
      onChangeText={typing.setText}
      onClear={type}
      onSubmitEditing={submit}
      action="搜索"
      isBusy={search.isWaiting}
      onAction={submit}
    />
  );
}

const styles = StyleSheet.create({ kind: { height: '100%' } });
