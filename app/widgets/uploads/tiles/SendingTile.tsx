/*
 * Draws one upload as a tile with its cancel button below. The tile has two layers: at the back a
 * picture or an icon chosen by `name`, and over it a veil with the state of the upload. `fault` is
 * tested before `percent`, because a failed upload keeps the percentage it had reached and would
 * otherwise still look as if it were sending. An undefined `percent` gives a spinner, a number the
 * bar. A retry clears `fault` and sets `percent` to 0, which brings the bar back.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { Image } from '../../../core/theme/Image';
import { colors, space, text } from '../../../core/theme/theme';
import type { Upload } from '../useUploads';
import { DeleteButton } from './DeleteButton';
import { PdfFace, VideoFace } from './TileFace';
import { tileStyles } from './tileStyles';

/** A file that is being sent, or has failed. It also stands for those that the phone still fetches. */
export const SendingTile = ({ upload: { name, uri, percent, fault, retry, stop } }: { upload: Upload }) => (
  <View style={tileStyles.column}>
    <View style={tileStyles.tile}>
      {name === '图片' && !!uri && (
        // The phone's picture cache would keep another copy of it.
        <Image source={uri} cachePolicy="memory" contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      {name === '视频' && <VideoFace />}
      {name === '文件' && <PdfFace />}
      {fault ? (
        <Pressable
          role={retry && 'button'}
          accessibilityLabel={retry && `重新上传${name}`}
          disabled={!retry}
          onPress={retry}
          style={styles.veil}
        >
          <Text numberOfLines={2} style={styles.fault}>
            {fault}
          </Text>
          {retry && <Text style={styles.retry}>点击重试</Text>}
        </Pressable>
      ) : percent === undefined ? (
        <View accessible role="progressbar" aria-label={`正在读取${name}`} style={styles.veil}>
          <ActivityIndicator color={colors.surface} />
          <Text style={styles.percent}>读取中</Text>
        </View>
      ) : (
        <View
          accessible
          role="progressbar"
          aria-label={`正在上传${name}`}
          aria-valuenow={percent}
          style={styles.veil}
        >
          <Text style={styles.percent}>{percent}%</Text>
          <View style={styles.track}>
            <View style={[styles.done, { width: `${percent}%` }]} />
          </View>
        </View>
      )}
    </View>
    <DeleteButton label={`取消上传${name}`} onPress={stop} />
  </View>
);

/**
 * `veil` takes no room in the layout, so the face below keeps its size. `done` gets its width from
 * `percent` as a share of `track`, not of the tile: at 40 it covers 40% of 70%, so 28% of the
 * veil's width.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  fault: { paddingHorizontal: space.small, textAlign: 'center', fontSize: 11, color: colors.surface },
  retry: { fontSize: text.small, fontWeight: 'bold', color: colors.surface },
  percent: { fontSize: text.normal, color: colors.surface },
  track: { width: '70%', height: 3, borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.35)' },
  done: { height: 3, borderRadius: 2, backgroundColor: colors.surface },
});
