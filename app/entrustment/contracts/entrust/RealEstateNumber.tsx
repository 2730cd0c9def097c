/*
 * Draws the certificate number as one line, in which the province is fixed text, the year is
 * chosen from a picker and the serial is typed. It keeps no state: the three parts come in as
 * fields of the form, and each choice or keystroke goes back through change as a partial update.
 * The year and the serial are locked separately, since an accepted exclusive entrustment still
 * lets its year be changed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { openPicker } from '../../../core/navigation/openPicker';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space } from '../../../core/theme/theme';
import { cleanText } from '../../../core/tool/texts';
import { TextEntry } from '../../../core/typing/TextEntry';
import type { Change } from '../../../widgets/forms/FormRow';
import { FormStyles } from '../../../widgets/forms/FormStyles';
import type { EntrustFields } from './entrustFields';

type Props = Pick<EntrustFields, 'realEstateProvince' | 'realEstateDate' | 'realEstateNumber'> & {
  change: Change<EntrustFields>;
  /**
   * Concerns the serial only; the year doesn't look at it.
   */
  isLocked: boolean;
  /** The year stays open in an entrustment that is otherwise locked. */
  isYearLocked: boolean;
};

/** The number as printed on the certificate: "粤（2021）不动产权第0100985号". */
export function RealEstateNumber({ change, isLocked, isYearLocked, ...number }: Props) {
  // Taking the other props out above leaves just these three fields in number. The year and the
  // serial may be null or missing, hence the empty text and the '请选择' further down.
  const { realEstateProvince, realEstateDate: year, realEstateNumber } = number;
  // The list of years is built when the picker opens, so it is right even if the form was drawn
  // before New Year. The field holds text, so the chosen id is turned into a string.
  const chooseYear = () =>
    openPicker('SelectPicker', { title: '选择年份', data: years(), selected: year }, ({ id }) =>
      change({ realEstateDate: String(id) }),
    );

  return (
    <View style={styles.line}>
      <Text style={FormStyles.paramTxt}>{realEstateProvince}</Text>
      <Pressable
        role="button"
        accessibilityLabel="不动产证年份"
        accessibilityValue={{ text: year ?? '' }}
        disabled={isYearLocked}
        onPress={chooseYear}
        style={styles.year}
      >
        <Text style={[FormStyles.paramTxt, !year && FormStyles.ca8]}>{year || '请选择'}</Text>
        {!isYearLocked && <IconFont name="jiantou" size={10} color={colors.faint} />}
      </Pressable>
      <Text style={FormStyles.paramTxt}>不动产权第</Text>
      <TextEntry
        value={realEstateNumber ?? ''}
        clean={serialIn}
        onChangeText={(text) => change({ realEstateNumber: text })}
        accessibilityLabel="不动产证编号"
        placeholder="请输入"
        placeholderTextColor={colors.prompt}
        maxLength={20}
        readOnly={isLocked}
        style={[FormStyles.formInput, FormStyles.doubbleFormInput, isLocked && FormStyles.disableText]}
      />
      <Text style={FormStyles.paramTxt}>号</Text>
    </View>
  );
}

/** Takes "0100985" out of a whole number, as in "粤（2021）深圳市不动产权第0100985号". */
const serialIn = (typed: string) =>
  cleanText(typed)
    .replace(/^.*不动产权第(.+)号$/, '$1')
    .trim();

/** The first certificates of this kind. */
const FIRST_YEAR = 2015;

/** From next year back to the first one. */
function years() {
  // Both ends belong to the list, hence the + 1 in its length. In 2026, next is 2027, and 2027 -
  // 2015 + 1 gives 13 entries, from '2027' at the top down to '2015'.
  const next = new Date().getFullYear() + 1;
  return Array.from({ length: next - FIRST_YEAR + 1 }, (_, ago) => {
    const year = String(next - ago);
    return { id: year, name: year };
  });
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  year: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.tiny,
    paddingHorizontal: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.field,
  },
});
