/*
 * Pages through players with the page number under them. The index is the only state: the pager
 * reports a new one, and it flows back into the pager and the number.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { Pager } from '../Pager';
import { ViewerBar } from '../ViewerBar';
import { MediaPlayer, PLAYER_HEIGHT } from './MediaPlayer';

/**
 * An entry without a url keeps its page, which stays black, so the count still matches the list.
 */
type Props = { urls: (string | null | undefined)[]; start: number; isSound?: boolean };

/** Videos or recordings on black, one to a page. Only the one in front plays. */
export function MediaSwiper({ urls, start, isSound }: Props) {
  // Counted from 0, and `start` is read at the first render only. A start of 2 among 5 urls shows
  // 3/5.
  const [index, setIndex] = useState(start);
  return (
    <View style={styles.screen}>
      <Pager
        count={urls.length}
        index={index}
        onIndexChange={setIndex}
        isAlone
        draw={(page) => <MediaPlayer url={urls[page]} isSound={isSound} />}
        style={styles.pages}
      />
      <Text style={styles.number}>{`${index + 1}/${urls.length}`}</Text>
      <ViewerBar />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: space.medium, backgroundColor: '#000' },
  pages: { height: PLAYER_HEIGHT },
  number: { textAlign: 'center', fontSize: text.medium, color: colors.surface },
});
