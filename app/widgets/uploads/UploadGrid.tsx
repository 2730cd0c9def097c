/*
 * Lays out a tile for adding, then one tile for each held item, and a loading overlay for the time
 * of an upload. It keeps no state: adding runs one of the caller's `sources` from a sheet,
 * deleting asks first and then calls `onDelete`, and the tiles change once new `items` arrive. How
 * an item is named, drawn and opened is left to callbacks, so any type of item will do.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { ActionSheet } from '../dialogs/ActionSheet';
import { confirm } from '../dialogs/confirm';
import { LoadingOverlay } from '../dialogs/LoadingOverlay';

type Props<Item> = {
  items: readonly Item[];
  addText: string;
  /** The ways to add something, by their names in the sheet. */
  sources: Record<string, () => void>;
  /** Why nothing more may be added. */
  fault?: string;
  /** Read-only: what is held can still be opened. */
  disabled?: boolean;
  /**
   * Only controls the overlay; the caller has to set it back when the upload ends or is cancelled
   * through `onCancel`.
   */
  isBusy: boolean;
  onCancel: () => void;
  /** What the broker calls it: "图片", "视频". */
  nameOf: (item: Item) => string;
  draw: (item: Item) => ReactNode;
  /**
   * Drawn outside the pressable tile, so a button in it doesn't open the item as well.
   */
  drawBelow?: (item: Item) => ReactNode;
  onOpen: (item: Item) => void;
  /**
   * Gets the position in `items` rather than the item, which tells two equal items apart.
   */
  onDelete: (index: number) => void;
};

/** What a form holds, as tiles behind one that adds more. */
export function UploadGrid<Item>({
  items,
  addText,
  sources,
  fault,
  disabled,
  isBusy,
  onCancel,
  ...each
}: Props<Item>) {
  const { nameOf, draw, drawBelow, onOpen, onDelete } = each;

  function add() {
    // The tile stays pressable despite a fault, so that a press can say why; the sheet then
    // doesn't open.
    if (fault) return globalToast.show(fault);
    const options = ['取消', ...Object.keys(sources)];
    // The row leads to its name and the name to its function. With two sources, row 2 is
    // `options[2]`, the second source. "取消" in row 0 is no key of `sources`, so `?.` makes it do
    // nothing.
    void ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 0 }, (row) =>
      sources[options[row]]?.(),
    );
  }

  async function askToDelete(item: Item, index: number) {
    const title = `确定删除该${nameOf(item)}？`;
    // A "否" leaves the item in place.
    if (await confirm({ title, okText: '是', cancelText: '否' })) onDelete(index);
  }

  // `disabled` removes the adding tile and the delete buttons, but `drawBelow` is still called, so
  // what it draws has to heed read-only itself.
  return (
    <View style={styles.grid}>
      {!disabled && (
        <View style={styles.column}>
          <Pressable role="button" onPress={add} style={[styles.tile, styles.adding]}>
            <IconFont name="tianjia1" size={22} color={colors.faint} />
            <Text style={styles.addText}>{addText}</Text>
          </Pressable>
        </View>
      )}
      {items.map((item, index) => (
        <View key={index} style={styles.column}>
          <Pressable
            role="button"
            accessibilityLabel={`查看${nameOf(item)}${index + 1}`}
            onPress={() => onOpen(item)}
            style={styles.tile}
          >
            {draw(item)}
          </Pressable>
          {!disabled && (
            <Pressable
              role="button"
              accessibilityLabel={`删除${nameOf(item)}${index + 1}`}
              hitSlop={8}
              onPress={() => askToDelete(item, index)}
              style={styles.delete}
            >
              <IconFont name="guanbi" size={10} color={colors.surface} />
            </Pressable>
          )}
          {drawBelow?.(item)}
        </View>
      ))}
      <LoadingOverlay visible={isBusy} text="正在上传..." onCancel={onCancel} />
    </View>
  );
}

/**
 * The space between tiles is padding inside the columns, because a gap on the grid would add to
 * three times 33.33% and push the third tile to the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  // Three to a row, whatever stands beside the grid.
  column: { width: '33.33%', padding: 5, gap: space.tiny },
  tile: {
    aspectRatio: 105 / 80,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  adding: {
    gap: space.tiny,
    borderWidth: StyleSheet.hairlineWidth,
    borderStyle: 'dashed',
    borderColor: colors.faint,
    backgroundColor: colors.surface,
  },
  addText: { fontSize: text.small, color: colors.faint },
  delete: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: radius.small,
    borderBottomLeftRadius: radius.medium,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
