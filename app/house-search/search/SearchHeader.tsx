import { StyleSheet } from 'react-native';

import type { SearchKind } from '../../domain/houses/houseTypeTabs';
import { OptionMenu } from '../../widgets/dialogs/options/OptionMenu';
import { SearchBar } from '../../widgets/search/SearchBar';
import type { HouseSearch } from './useHouseSearch';

type Props = { search: HouseSearch; kinds: readonly SearchKind[] };

export function SearchHeader({ search, kinds }: Props) {
  const { typing, kind, changeKind, submit } = search;

  return (
    <SearchBar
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
      onSubmitEditing={submit}
      action="搜索"
      isBusy={search.isWaiting}
      onAction={submit}
    />
  );
}

const styles = StyleSheet.create({ kind: { height: '100%' } });
