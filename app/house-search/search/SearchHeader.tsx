import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, Primary, space, text } from '../../core/theme/theme';
import type { SearchKind } from '../../domain/houses/houseTypeTabs';
import { OptionPopover } from '../../widgets/dialogs/OptionPopover';
import { SearchBar } from '../../widgets/search/SearchBar';
import type { HouseSearch } from './useHouseSearch';

type Props = { search: HouseSearch; kinds: readonly SearchKind[]; onTyping: () => void };

/** What to search by, the text, and the way back. */
export function SearchHeader({ search, kinds, onTyping }: Props) {
  const { typing, kind, changeKind, submit } = search;

  return (
    <SearchBar
      before={<SearchKindSelector value={kind} dataSource={kinds} onChange={changeKind} />}
      accessibilityLabel="搜索关键字"
      maxLength={25}
      value={typing.text}
      onChangeText={(next) => {
        typing.setText(next);
        onTyping();
      }}
      onFocus={onTyping}
      onSubmitEditing={submit}
      action="搜索"
      isBusy={search.isWaiting}
      onAction={submit}
    />
  );
}

type KindProps = {
  value: SearchKind;
  dataSource: readonly SearchKind[];
  onChange: (kind: SearchKind) => void;
};

function SearchKindSelector({ value, dataSource, onChange }: KindProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={`按${value.label}搜索`}
        aria-expanded={isOpen}
        hitSlop={8}
        style={styles.kind}
        onPress={() => setIsOpen(true)}
      >
        <Text style={styles.label}>{value.label}</Text>
        <IconFont
          name={isOpen ? 'xiala' : 'xiala-down'}
          size={8}
          color={isOpen ? Primary.active : Primary.secondary}
        />
      </Pressable>
      <OptionPopover
        visible={isOpen}
        value={value.value}
        dataSource={dataSource}
        position={{ left: 60, top: 40 }}
        onClose={() => setIsOpen(false)}
        onPress={onChange}
      />
    </>
  );
}

const styles = StyleSheet.create({
  kind: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  label: { fontSize: text.normal, color: colors.text },
});
