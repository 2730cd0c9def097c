/*
 * Lets the broker choose a type of shared office and, depending on that type, a kind of space, a
 * range and a number of offices. Each input writes to a draft, and the parent hears of it only
 * when the footer's buttons are pressed. Confirming checks the range first, while resetting
 * reports an empty choice without a check. Both go through `report`, which closes the panel and
 * then hands over the choice with its label. Which rows are visible follows from the draft alone.
 */
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { options } from '../../domain/enumItems';
import { shareRoomTypes } from '../../domain/houseRecords';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useDraft, useFilterBar } from '../../widgets/filters/bar/filterBarContext';
import { FilterPanelFooter } from '../../widgets/filters/bar/FilterPanelFooter';
import { RangeInput } from '../../widgets/filters/ranges/RangeInput';
import { rangeFault } from '../../widgets/filters/ranges/rangeRules';
import type { ShareTypes } from './houseFilter';

/**
 * The choices for a customizable office. The empty value means no preference and hides the range;
 * '3' labels the range as an area, and any other value labels it as a number of desks.
 */
const spaces = [
  { value: '', label: '不限' },
  { value: '2', label: '工位' },
  { value: '3', label: '面积' },
] as const;

/**
 * The label is the name of the chosen type, or empty if no type is chosen. Space and range don't
 * appear in it.
 */
type Props = { value: ShareTypes; onChange: (value: ShareTypes, label: string) => void };

/** What kind of shared office is wanted, and how large. */
export function ShareTypePanel({ value, onChange }: Props) {
  const { close } = useFilterBar();
  const [draft, setDraft] = useDraft(value);
  // An absent `amountType` becomes the empty value, so the first radio button shows as chosen from
  // the start. An absent `patternOffice` becomes an empty text, which keeps the text input
  // controlled.
  const { type, amountType = '', minAmount, maxAmount, patternOffice = '' } = draft;
  const isCustom = type === 'CUSTOMIZABLE';
  // A range makes sense once it is clear what it measures. Without a type there is none;
  // PRIVATE_OFFICE has one at once; CUSTOMIZABLE has one only after a space such as '2' or '3' is
  // chosen.
  const hasRange = type && !(isCustom && !amountType);

  // Waits until the panel has closed before the parent gets the choice. Should closing fail,
  // `onChange` isn't called.
  async function report(types: ShareTypes) {
    await close();
    // An empty choice, as after a reset, has no type to look up and gets an empty label.
    onChange(types, types.type ? shareRoomTypes[types.type] : '');
  }

  // Checks the range only while its row is visible, so the broker is never stopped by a fault in a
  // field he can't see. With a fault the panel stays open and keeps the draft, so that he can
  // correct it.
  function confirm() {
    const fault = hasRange && rangeFault([minAmount, maxAmount]);
    if (fault) globalToast.show(fault);
    else void report(draft);
  }

  return (
    <View>
      <View style={styles.body}>
        <View style={styles.row}>
          <Text style={styles.title}>类型</Text>
          {options(shareRoomTypes).map((option) => (
            <ThemedButton
              key={option.value}
              type={option.value === type ? 'primary' : 'default'}
              aria-selected={option.value === type}
              width={80}
              height={35}
              style={styles.type}
              fontStyle={styles.option}
              onPress={() => setDraft(option.value === type ? {} : { type: option.value })}
            >
              {option.label}
            </ThemedButton>
          ))}
        </View>
        {type && (
          <View style={styles.row}>
            <Text style={styles.title}>空间</Text>
            {isCustom &&
              spaces.map((option) => {
                // Compares with the defaulted value, so exactly one of the three radio buttons is
                // chosen at a time, provided the draft holds one of their values.
                const isChosen = option.value === amountType;
                // Icon and text share this colour.
                const color = isChosen ? colors.active : colors.muted;
                return (
                  <Pressable
                    key={option.value}
                    role="radio"
                    aria-checked={isChosen}
                    hitSlop={8}
                    style={styles.space}
                    onPress={() => setDraft({ ...draft, amountType: option.value })}
                  >
                    <IconFont name={isChosen ? 'xuanzhong' : 'weixuanzhong'} size={14} color={color} />
                    <Text style={[styles.option, { color }]}>{option.label}</Text>
                  </Pressable>
                );
              })}
          </View>
        )}
        {hasRange && (
          <View style={styles.row}>
            <Text style={styles.option}>{amountType === '3' ? '面积：' : '工位：'}</Text>
            <View style={styles.range}>
              <RangeInput
                placeholders={['最低', '最高']}
                value={[minAmount, maxAmount]}
                onChange={([min, max]) => setDraft({ ...draft, minAmount: min, maxAmount: max })}
              />
            </View>
          </View>
        )}
        {type === 'PRIVATE_OFFICE' && (
          <View style={styles.row}>
            <Text style={styles.option}>办公室：</Text>
            <TextInput
              aria-label="办公室数量"
              value={patternOffice}
              onChangeText={(count) => setDraft({ ...draft, patternOffice: count.replace(/\D/g, '') })}
              inputMode="numeric"
              maxLength={8}
              style={styles.count}
            />
          </View>
        )}
      </View>
      <FilterPanelFooter onReset={() => report({})} onOk={confirm} />
    </View>
  );
}

/**
 * The minimum height keeps the body from collapsing while only the row of types is visible.
 */
const styles = StyleSheet.create({
  body: { gap: space.medium, minHeight: 190, padding: space.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  type: { flexShrink: 1 },
  option: { fontSize: text.normal },
  space: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  range: { flex: 1 },
  count: {
    width: 120,
    height: 30,
    padding: 0,
    fontSize: 13,
    textAlign: 'center',
    color: colors.text,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
});
