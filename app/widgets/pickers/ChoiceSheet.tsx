/*
 * Asks one question in a sheet: a title, and below it the options or the status of loading them.
 * `useChoices` takes either a ready list or a path, and the rows don't know which it was. Each way
 * out ends in `onClose`, with the tapped option or with nothing. The sheet doesn't hide itself:
 * the caller has to change `visible` then.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { system } from '../../core/native/metrics';
import { isIOS } from '../../core/native/platform';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, text } from '../../core/theme/theme';
import type { EnumItem } from '../../domain/enumItems';
import type { ChoicePath, FieldsOfAny } from '../../domain/replies/replies';
import { BottomSheet } from '../dialogs/BottomSheet';
import { ChoiceRows } from '../lists/ChoiceRows';
import { StatusView } from '../page/status/StatusView';
import { useChoices } from './useChoices';

/**
 * What a caller of `pickOption` can state. `Props` adds what the owner of the sheet controls.
 */
export type Question = {
  title?: string;
  options?: readonly EnumItem[];
  /** Loads the options from this path, in place of `options`. */
  url?: ChoicePath;
  params?: FieldsOfAny<ChoicePath>;
  /**
   * Called for each option at every drawing, unless the option is disabled already. Only `false`
   * blocks the option.
   */
  canChoose?: (option: EnumItem) => boolean;
  /**
   * Compared strictly with the ids: the text '1' doesn't mark an option whose id is the number 1.
   */
  selected?: EnumItem['id'] | null;
};

type Props = Question & {
  visible: boolean;
  /** Called without an option when the broker closes the sheet without a choice. */
  onClose: (option?: EnumItem) => void;
  /** Doesn't dim the screen behind, nor close at a tap there. */
  disableOverlay?: boolean;
  /**
   * Comes last, so it wins over the greatest height and the bottom padding. The room for the rows
   * is still reckoned from `HIGHEST`.
   */
  style?: StyleProp<ViewStyle>;
};

/** A few options under a title, from the bottom of the screen. */
export function ChoiceSheet({ title = '请选择', selected, visible, onClose, ...props }: Props) {
  const { options, url, params, canChoose, disableOverlay, style } = props;
  const { items = [], isLoading, status, retry } = useChoices({ data: options, url, params });
  // The padding below already gives part of this space, so only the rest is passed on. With seven
  // options on an Android whose inset is 16, 24 - 16 leaves 8. An inset of 48 would give -24,
  // which is raised to 0.
  const below = system.isIphoneX ? 40 : items.length >= 6 ? 24 : 0;
  const { bottom } = useSafeAreaInsets();
  // Rows can be tapped under the line of an iPhone, but not under the buttons of an Android.
  const paddingBottom = isIOS ? 0 : bottom;

  // `onClose` is wrapped so that nothing the sheet may pass along is taken for a chosen option.
  return (
    <BottomSheet
      visible={visible}
      onClose={() => onClose()}
      disableOverlay={disableOverlay}
      style={[styles.sheet, { paddingBottom }, style]}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {items.length > 0 ? (
        <ChoiceRows
          room={HIGHEST - ROW - paddingBottom}
          rowHeight={ROW}
          below={Math.max(below - paddingBottom, 0)}
        >
          {items.map((option) => {
            // Without `canChoose` the call gives undefined, which must not disable the option;
            // hence the comparison with `false`.
            const isDisabled = option.disabled || canChoose?.(option) === false;
            return (
              <Pressable
                key={String(option.id)}
                role="radio"
                aria-checked={option.id === selected}
                aria-disabled={isDisabled}
                disabled={isDisabled}
                onPress={() => onClose(option)}
                style={({ pressed }) => [styles.option, pressed && styles.pressed]}
              >
                <Text
                  style={[
                    styles.name,
                    option.id === selected && styles.selected,
                    isDisabled && styles.disabled,
                  ]}
                >
                  {option.name}
                </Text>
              </Pressable>
            );
          })}
        </ChoiceRows>
      ) : (
        <ScrollView bounces={false} contentContainerStyle={styles.empty}>
          <StatusView status={status} loading={isLoading} onRetry={retry} />
        </ScrollView>
      )}
    </BottomSheet>
  );
}

/**
 * The height of an option and of the title line. `ChoiceRows` reckons with the same number, so
 * change them together.
 */
const ROW = 44;
/**
 * Without bottom padding 320 - 44 leaves 276 for the rows: six of them take 264, and a seventh no
 * longer fits.
 */
const HIGHEST = 320;

const styles = StyleSheet.create({
  sheet: { maxHeight: HIGHEST },
  title: {
    textAlign: 'center',
    fontSize: text.normal,
    fontWeight: 'bold',
    lineHeight: ROW,
    color: colors.text,
    backgroundColor: colors.page,
  },
  option: {
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  empty: { minHeight: 132, paddingVertical: 20 },
  pressed: { backgroundColor: colors.chosenRow },
  name: { fontSize: text.normal, color: colors.text },
  selected: { color: colors.accent },
  disabled: { color: '#999' },
});
