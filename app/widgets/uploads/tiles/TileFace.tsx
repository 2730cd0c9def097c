import { StyleSheet, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import { Picture } from '../../media/Picture';
import { isPdf, isVideo, type UploadedFile } from '../uploadedFiles';

export function TileFace({ file }: { file: UploadedFile }) {
  if (isVideo(file)) return <VideoFace />;
  if (isPdf(file)) return <PdfFace />;
  // Identity cards and contracts must not stay in the phone's picture cache.
  return <Picture url={file.imgUrl} cachePolicy="memory" style={styles.whole} />;
}

export const PdfFace = () => <IconFont name="PDFtubiao" size={32} color={colors.faint} />;

/** For videos, of which the server has no picture. */
export const VideoFace = () => (
  <View style={[styles.whole, styles.video]}>
    <IconFont name="shipinbofang" size={30} color={colors.surface} />
  </View>
);

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  video: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#2B3240' },
});
