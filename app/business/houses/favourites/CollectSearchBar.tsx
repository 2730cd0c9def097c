import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '../../../core/theme/theme';
import { SearchBox } from '../../../widgets/search/SearchBox';

type Props = {
  /** Called when the search key is pressed, and with "" when the box is cleared. */
  onChangeSearch: (keyword: string) => void;
};

export function CollectSearchBar({ onChangeSearch }: Props) {
  const [text, setText] = useState('');
  return (
    <View style={styles.bar}>
      <SearchBox
        autoFocus={false}
        placeholder="请输入关键字"
        maxLength={50}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => onChangeSearch(text.trim())}
        onClear={() => onChangeSearch('')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingVertical: space.small, paddingHorizontal: space.medium },
});
