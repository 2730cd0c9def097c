/*
 * Lets the broker edit up to three business areas and an introduction on his card. `UserCardEdit`
 * loads the card first, and only then is `CardTextsForm` drawn, so the form never starts from an
 * empty card. The input lives in `useRecordForm`; `useSave` sends it, tells other screens and
 * closes the form. After that the card is loaded anew in the background, so that the screens
 * showing it get the new texts.
 */
import { StyleSheet, View } from 'react-native';

import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { insist } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { loadBusinessCard, refreshBusinessCard } from '../../core/session/businessCard';
import { loadPerson } from '../../core/session/person';
import { colors, radius, space } from '../../core/theme/theme';
import { TextEntry } from '../../core/typing/TextEntry';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { TextBox } from '../../widgets/forms/inputs/TextBox';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import {
  AREA_LENGTH,
  areaFields,
  cardParts,
  type CardForm,
  cleanArea,
  cleanIntroduction,
  formOf,
  textsOf,
} from './cardForm';

/**
 * Used while loading and for the form itself, so the title stays the same when one replaces the
 * other.
 */
const TITLE = '编辑名片';

/** The texts that the broker writes for his business card. */
export function UserCardEdit({ route: { params } }: ScreenProps<'UserCardEdit'>) {
  return (
    <LoadedForm title={TITLE} load={(signal) => loadCard(signal)}>
      {(card) => <CardTextsForm card={card} source={params?.source} />}
    </LoadedForm>
  );
}

/**
 * Used for the first load and for loading again from within the form. A missing card becomes an
 * error with a text for the broker, so whoever calls this can rely on having a card.
 */
async function loadCard(signal: AbortSignal) {
  const card = await loadBusinessCard(await loadPerson(), signal);
  if (!card) throw new Explained('未获取到名片信息，请稍后再试');
  return card;
}

/**
 * `source` comes from the parameters of the screen. They can be absent, which `NonNullable` takes
 * out before the types are joined.
 */
type Props = { card: WechatCardRecord } & NonNullable<ScreenProps<'UserCardEdit'>['route']['params']>;

function CardTextsForm({ card, source }: Props) {
  const texts = useRecordForm<CardForm>({
    record: card.personId ?? '',
    // Starts from the card that `LoadedForm` has already fetched, so opening the form needs no
    // second request. `load` gives the same shape from a fresh copy.
    start: () => formOf(card),
    load: async (signal) => formOf(await loadCard(signal)),
  });
  const { form, change } = texts;
  // `submit` goes to the button in the title bar; everything else that `useSave` returns is handed
  // to `FormPage` as it is.
  const { submit, ...page } = useSave(texts, {
    otherParts: cardParts,
    // The office has one list of areas, without gaps.
    complete: (written) => formOf({ ...card, ...textsOf(written) }),
    send(written, { signal }) {
      // Only the texts and the person they belong to are sent, not the rest of the card.
      const texts = { personId: card.personId, ...textsOf(written) };
      return insist('post', APIS.editWechatCard, texts, undefined, signal);
    },
    doneText: '信息保存成功，请查看展示效果',
    tellOthers: () => emit('upWechatData'),
    // Not awaited, so a slow or failing reload neither keeps the form open nor makes the save look
    // failed. The person is loaded first because `refreshBusinessCard` needs it.
    onDone: () => void loadPerson().then(refreshBusinessCard),
    closes: true,
  });

  // `source` names the text that the broker tapped, and that field gets the focus. With
  // `businessArea` it is only the first of the areas, where `index` is 0; without a source none is
  // focused. Each field passes on just its own change, under its own name.
  return (
    <FormPage
      title={TITLE}
      right={
        <ThemedButton type="text" width="auto" onPress={() => void submit()}>
          保存
        </ThemedButton>
      }
      {...page}
    >
      <FormSection title="擅长商圈" note="最多输入3个商圈，编辑次数不限">
        <View style={[FormStyles.fileItem, styles.areas]}>
          {areaFields.map((field, index) => (
            <TextEntry
              key={field}
              accessibilityLabel={`擅长商圈${index + 1}`}
              placeholder="请输入"
              placeholderTextColor={colors.faint}
              maxLength={AREA_LENGTH}
              autoFocus={source === 'businessArea' && !index}
              value={form[field]}
              clean={cleanArea}
              onChangeText={(area) => change({ [field]: area })}
              style={styles.area}
            />
          ))}
        </View>
      </FormSection>
      <FormSection title="个人简介" note="请描述自己的个人优势或专业能力">
        <View style={FormStyles.fileItem}>
          <TextBox
            accessibilityLabel="个人简介"
            placeholder="请描述自己的个人优势或专业能力"
            maxLength={50}
            autoFocus={source === 'personalQuotation'}
            value={form.personalQuotations}
            clean={cleanIntroduction}
            onChangeText={(personalQuotations) => change({ personalQuotations })}
          />
        </View>
      </FormSection>
    </FormPage>
  );
}

/**
 * `flex: 1` with `minWidth: 0` gives the areas equal widths in the row, however long the text in
 * one of them is.
 */
const styles = StyleSheet.create({
  areas: { flexDirection: 'row', gap: space.small },
  area: {
    flex: 1,
    minWidth: 0,
    height: 44,
    // Leaves room for six characters on a small phone.
    paddingHorizontal: 2,
    textAlign: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.field,
    fontSize: 13,
    color: colors.text,
    outlineWidth: 0,
  },
});
