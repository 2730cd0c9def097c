/*
 * Joins a search bar, highlighted names and a search history through one keyword. Typing changes
 * it and marks the names anew, the bar's action adds it to the history, and pressing an entry puts
 * that text back into the bar.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import { Highlighted } from '../../widgets/search/Highlighted';
import { SearchHistory } from '../../widgets/search/history/SearchHistory';
import { useSearchHistory } from '../../widgets/search/history/useSearchHistory';
import { SearchBar } from '../../widgets/search/SearchBar';
import { Sample, Samples, type SamplesProps } from '../Samples';

/**
 * With the starting keyword 大厦, the match is at the end of the first name, at the start of the
 * second, and absent from the third.
 */
const names = ['启明大厦', '大厦谷科技园', '锦川中心'];

export function SearchSamples({ title }: SamplesProps) {
  // Not empty at first, so the highlighting shows at once. An empty keyword is not added to the
  // history, because the `&&` in onAction stops there.
  const [keyword, setKeyword] = useState('大厦');
  // Entries are plain strings, which is why nameOf returns the entry itself.
  const history = useSearchHistory<string>('sampleNames');
  return (
    <Samples title={title}>
      <Sample name="SearchBar" margin={-10}>
        <SearchBar
          value={keyword}
          autoFocus={false}
          placeholder="请输入楼盘名称"
          onChangeText={setKeyword}
          action="搜索"
          onAction={() => keyword && history.add(keyword)}
        />
      </Sample>
      <Sample name="Highlighted">
        {names.map((name) => (
          <Text key={name} style={styles.name}>
            <Highlighted keyword={keyword}>{name}</Highlighted>
          </Text>
        ))}
      </Sample>
      <Sample name="SearchHistory" margin={-15}>
        <SearchHistory
          entries={history.entries}
          nameOf={(entry) => entry}
          onPress={setKeyword}
          onClear={() => history.clear()}
          hint="输入楼盘名称"
        />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({ name: { fontSize: text.medium, color: colors.text } });
