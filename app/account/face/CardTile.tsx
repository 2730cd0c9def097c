/*
 * Lets the broker add, replace or remove the picture of one card side. The tile holds no state: a
 * press opens a sheet, the chosen source goes to `onAdd`, and the parent answers with a new `url`.
 * An empty `url` stands for no picture and decides between drawing and photo, and whether the
 * remove button exists.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, text } from '../../core/theme/theme';
import { ActionSheet } from '../../widgets/dialogs/options/ActionSheet';
import { Picture } from '../../widgets/media/Picture';
import type { PictureSource } from './uploadCardPicture';

type Props = {
  side: '人像面' | '国徽面';
  url: string;
  onAdd: (from: PictureSource) => void;
  onRemove: () => void;
};

/**
 * The keys are both the rows of the sheet and the way back from a row to its source, so a new
 * source needs just one entry here.
 */
const sources: Record<string, PictureSource> = { 拍摄: 'camera', 从相册选择图片: 'album' };
/**
 * Cancel has to stay first, because `cancelButtonIndex` is 0.
 */
const options = ['取消', ...Object.keys(sources)];

/**
 * Each path is written out, since the bundler resolves `require` only for literal strings.
 */
const placeholders = {
  人像面: require('../../assets/img/account/cardFront.png'),
  国徽面: require('../../assets/img/account/cardBack.png'),
};

/** One side of an identity card. Shows a drawing until there is a picture. */
export function CardTile({ side, url, onAdd, onRemove }: Props) {
  const choose = () =>
    void ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 0 }, (row) => {
      // Row 1 gives 拍摄 and so `camera`, row 2 gives `album`. Row 0 is 取消, which has no source, so
      // nothing happens.
      const source = sources[options[row]];
      if (source) onAdd(source);
    });

  // The remove button is a sibling of the large pressable and not its child, so removing a picture
  // doesn't open the sheet too.
  return (
    <View style={styles.column}>
      <Pressable role="button" accessibilityLabel={'上传' + side} onPress={choose} style={styles.whole}>
        <View style={styles.tile}>
          {url ? (
            // Identity cards must not stay in the phone's picture cache.
            <Picture url={url + '-p400x300'} cachePolicy="none" style={styles.picture} />
          ) : (
            <Image source={placeholders[side]} style={styles.drawing} />
          )}
        </View>
        <Text style={styles.label}>
          {!url && <Text style={styles.add}>点击上传</Text>}
          {side}
        </Text>
      </Pressable>
      {!!url && (
        <Pressable
          role="button"
          accessibilityLabel={'删除' + side}
          hitSlop={8}
          onPress={onRemove}
          style={styles.remove}
        >
          <IconFont name="guanbi" size={10} color={colors.surface} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  whole: { gap: 8 },
  tile: {
    height: 110,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.medium,
    backgroundColor: colors.page,
  },
  picture: { width: '100%', height: '100%' },
  drawing: { width: 128, height: 80 },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: radius.medium,
    borderBottomLeftRadius: radius.medium,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  label: { textAlign: 'center', fontSize: text.normal, color: colors.text },
  add: { color: colors.active },
});
