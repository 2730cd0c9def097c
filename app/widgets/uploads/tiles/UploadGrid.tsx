import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { takeTap } from '../../../core/native/touch/doubleTaps';
import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { confirm } from '../../dialogs/confirm';
import { ActionSheet } from '../../dialogs/options/ActionSheet';
import { openPdf } from '../../media/openPdf';
import { isPdf, isVideo, nameOf, type UploadedFile, type UploadedImage } from '../uploadedFiles';
import type { Upload } from '../useUploads';
import { DeleteButton } from './DeleteButton';
import { SendingTile } from './SendingTile';
import { TileFace } from './TileFace';
import { tileStyles } from './tileStyles';

type ChangeItems<Item> = (next: (items: readonly Item[]) => Item[]) => void;

/** Options for the single files of a form. */
export type TileOptions<Item> = {
  /** True for files that can't be changed or deleted. */
  isFixed?: (item: Item) => boolean;
  /** Draws over the lower edge of a tile, such as a `CoverMark`. */
  mark?: (item: Item, change: ChangeItems<Item>) => ReactNode;
  /** Deletes the file, in place of the usual question. */
  onDelete?: (item: Item) => void;
};

type Props<Item> = TileOptions<Item> & {
  items: readonly Item[];
  uploads: readonly Upload[];
  change: ChangeItems<Item>;
  addText: string;
  /** What the sheet for adding offers, by the texts of its rows. A single one starts without a sheet. */
  sources: Record<string, () => void>;
  /** Opens the sheet even for a single source. */
  alwaysAsks?: boolean;
  /** The reason why nothing more may be added, if there is one. */
  fault?: string;
  /** Read-only. The files can still be opened. */
  disabled?: boolean;
  drawBelow?: (item: Item) => ReactNode;
};

/** The files of a form as tiles, after a tile that adds more. */
export function UploadGrid<Item extends UploadedFile>(props: Props<Item>) {
  const { items, uploads, change, addText, sources, alwaysAsks, fault, disabled } = props;
  const { isFixed, mark, onDelete, drawBelow } = props;

  function add() {
    if (fault) return globalToast.show(fault);
    const names = Object.keys(sources);
    if (names.length === 1 && !alwaysAsks) return takeTap() && sources[names[0]]();
    const options = ['取消', ...names];
    void ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 0 }, (row) =>
      sources[options[row]]?.(),
    );
  }

  async function askToDelete(item: Item) {
    const title = `确定删除该${nameOf(item)}？`;
    if (await confirm({ title, okText: '是', cancelText: '否' }))
      change((held) => held.filter((one) => one !== item));
  }

  return (
    <View style={styles.grid}>
      {!disabled && (
        <View style={tileStyles.column}>
          <Pressable role="button" onPress={add} style={[tileStyles.tile, styles.adding]}>
            <IconFont name="tianjia1" size={22} color={colors.faint} />
            <Text style={styles.addText}>{addText}</Text>
          </Pressable>
        </View>
      )}
      {items.map((item, index) => (
        <View key={index} style={tileStyles.column}>
          <View>
            <Pressable
              role="button"
              accessibilityLabel={`查看${nameOf(item)}${index + 1}`}
              onPress={() => open(item, items)}
              style={tileStyles.tile}
            >
              <TileFace file={item} />
            </Pressable>
            <View style={styles.mark}>{!disabled && mark?.(item, change)}</View>
          </View>
          {!disabled && !isFixed?.(item) && (
            <DeleteButton
              label={`删除${nameOf(item)}${index + 1}`}
              onPress={() => (onDelete ?? askToDelete)(item)}
            />
          )}
          {drawBelow?.(item)}
        </View>
      ))}
      {uploads.map((upload) => (
        <SendingTile key={upload.id} upload={upload} />
      ))}
    </View>
  );
}

/** A picture opens among the other pictures, a video among the other videos. */
function open(item: UploadedFile, items: readonly UploadedFile[]) {
  if (isVideo(item)) {
    const videos = items.filter(isVideo);
    return push('VideoLookModal', { fileData: videos, curentIndex: videos.indexOf(item) });
  }
  if (isPdf(item)) return openPdf(item.imgUrl);
  const pictures = items.filter((one) => !isVideo(one) && !isPdf(one)) as UploadedImage[];
  push('PhotoLookModal', { fileData: pictures, curentIndex: pictures.indexOf(item), isRotate: true });
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  adding: {
    gap: space.tiny,
    borderWidth: StyleSheet.hairlineWidth,
    borderStyle: 'dashed',
    borderColor: colors.faint,
    backgroundColor: colors.surface,
  },
  addText: { fontSize: text.small, color: colors.faint },
  mark: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
