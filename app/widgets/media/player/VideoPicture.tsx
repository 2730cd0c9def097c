import { VideoView, type VideoViewProps } from 'expo-video';
import { StyleSheet } from 'react-native';

type Props = Pick<VideoViewProps, 'player'> & { ref?: React.Ref<VideoView> };

/** The picture of a video as large as its place allows. The controls around it are the app's own. */
export const VideoPicture = (props: Props) => (
  <VideoView nativeControls={false} playsInline contentFit="contain" style={styles.picture} {...props} />
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
