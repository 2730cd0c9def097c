/*
 * Fills a black screen with one player for each record in the route's `fileData`, in the order
 * given, followed by the viewer bar. An empty list leaves just the bar.
 */
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { MediaPlayer } from '../../widgets/media/player/MediaPlayer';
import { ViewerBar } from '../../widgets/media/ViewerBar';

export const VideoPlayModal = ({ route }: ScreenProps<'VideoPlayModal'>) => (
  <View style={styles.screen}>
    {route.params.fileData.map(({ accessoryUrl }, index) => (
      <MediaPlayer key={index} url={accessoryUrl} />
    ))}
    <ViewerBar />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: '#000' },
});
