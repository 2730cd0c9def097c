/*
 * Lets the broker tick several rows of a paged list and hands them over together. `EvidencePicker`
 * works on its own copy of the choice, so cancelling leaves the caller's rows as they were, and
 * confirming passes the copy to `comfirm`. The caller supplies the query, the key and the drawing
 * of a row; `EvidenceSheet` supplies the frame that it slides up in.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { colors, space } from '../../../core/theme/theme';
import { BottomSheet } from '../../../widgets/dialogs/BottomSheet';
import { PagedList } from '../../../widgets/lists/PagedList';
import type { Pages } from '../../../widgets/lists/usePages';

type Props<Row> = {
  title: string;
  description: string;
  query: Pages<Row>;
  /** Identifies a row among the chosen ones. */
  keyOf: (row: Row) => unknown;
  /**
   * Read once, when the picker mounts. Later changes of this prop don't reach the open list.
   */
  chosen: readonly Row[];
  /** Whether another row can be chosen. */
  mayAdd?: (chosen: readonly Row[]) => boolean;
  /**
   * The row must call `toggle` itself when it is tapped, as the list adds no touch handling here.
   */
  draw: (row: Row, isChosen: boolean, toggle: () => void) => ReactNode;
  onCancel: () => void;
  /** Runs with the chosen rows when the broker confirms. */
  comfirm: (chosen: Row[]) => void;
};

type SheetProps = { visible: boolean; onCancel: () => void; children: ReactNode };

/** Draws its `EvidencePicker` anew each time it opens, so that the list and the present choice are loaded. */
export const EvidenceSheet = ({ visible, onCancel, children }: SheetProps) => (
  <BottomSheet visible={visible} onClose={onCancel} style={styles.sheet}>
    {children}
  </BottomSheet>
);

/** A list with several choices, which apply only when the broker confirms them. */
export function EvidencePicker<Row>({
  title,
  description,
  query,
  keyOf,
  mayAdd,
  draw,
  ...props
}: Props<Row>) {
  const { onCancel, comfirm } = props;
  // Rows chosen earlier stay in this copy even if the list hasn't loaded them, so confirming
  // doesn't drop them.
  const [chosen, setChosen] = useState<Row[]>([...props.chosen]);
  // Compares keys, not objects, because a stored row and its twin from the list are different
  // objects. If filtering shortens the list, the row was chosen and is removed without asking
  // `mayAdd`. With three chosen and a limit of three, a tap on one of them leaves two, while a tap
  // on a fourth is put to `mayAdd`.
  function toggle(row: Row) {
    const others = chosen.filter((one) => keyOf(one) !== keyOf(row));
    if (others.length < chosen.length) setChosen(others);
    else if (!mayAdd || mayAdd(chosen)) setChosen([...chosen, row]);
  }

  return (
    <>
      <View style={styles.header}>
        <Pressable role="button" hitSlop={12} onPress={onCancel}>
          <Text style={styles.cancel}>取消</Text>
        </Pressable>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Pressable role="button" hitSlop={12} onPress={() => comfirm(chosen)}>
          <Text style={styles.confirm}>确定</Text>
        </Pressable>
      </View>
      <Text style={styles.description}>{description}</Text>
      <PagedList
        query={query}
        countText={null}
        renderRow={(row) =>
          draw(
            row,
            chosen.some((one) => keyOf(one) === keyOf(row)),
            () => toggle(row),
          )
        }
      />
    </>
  );
}

/**
 * The sheet leaves 320 points of the screen free but is at least 360 high: a screen of 800 gives
 * 480, one of 640 gives 360 instead of 320.
 */
const styles = StyleSheet.create({
  sheet: { height: Math.max(screen.height - 320, 360) },
  header: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#EAEAEA',
  },
  cancel: { fontSize: 15, color: '#3B3B3B' },
  title: { fontSize: 16, fontWeight: '600', color: '#050505' },
  confirm: { fontSize: 15, color: colors.active },
  description: {
    padding: 12,
    paddingHorizontal: space.medium,
    fontSize: 13,
    lineHeight: 22,
    color: '#7A828C',
    backgroundColor: '#F9F9FB',
  },
});
