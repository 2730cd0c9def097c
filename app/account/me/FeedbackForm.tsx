/*
 * Lets a broker send feedback: a type, a message and up to nine pictures. `useRecordForm` holds
 * the input, and `useSave` takes that form with the `checks` and `send` and returns the submit
 * action and the props for the page. The message stays in the form as typed. The check, the
 * request and the character counter each run it through `cleanText`, so they agree on what counts
 * as text.
 */
import { Pressable, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { IconFont } from '../../core/theme/IconFont';
import { colors } from '../../core/theme/theme';
import { cleanText } from '../../core/tool/texts';
import { confirm } from '../../widgets/dialogs/confirm';
import type { Check } from '../../widgets/forms/checks';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { RadioGroup } from '../../widgets/forms/inputs/RadioGroup';
import { TextBox } from '../../widgets/forms/inputs/TextBox';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { ImageUploadGrid } from '../../widgets/uploads/ImageUploadGrid';
import { isSameFile, type UploadedImage } from '../../widgets/uploads/uploadedFiles';
import { dialHotline } from './dialHotline';

/**
 * The id goes to the server as `adviceType`; the name is only shown.
 */
const adviceTypes = [
  { id: 'IMPROVE', name: '改进建议' },
  { id: 'FUNCTIONAL_DEFECT', name: '功能缺陷' },
  { id: 'BUG', name: '技术bug' },
];

type Advice = { adviceType: string; typed: string; images: UploadedImage[] };
/**
 * The empty type matches none of the ids, so the form starts with no radio selected and the first
 * check holds until one is chosen.
 */
const empty: Advice = { adviceType: '', typed: '', images: [] };

/**
 * Cleaning happens when the text is read and not while it is typed, so the box never changes under
 * the broker's hands: '列表很慢👎 ' stays there and goes out as '列表很慢'.
 */
const contentOf = ({ typed }: Advice) => cleanText(typed);

/**
 * Each check names a field, a test that is true when something is wrong, and the message for it.
 * The field names match the `field` of the sections below. The second test ignores the raw value
 * and looks at the cleaned text, so a message of emoji alone is refused.
 */
const checks: Check<Advice>[] = [
  ['adviceType', (type) => !type, '请选择反馈类型'],
  ['typed', (_, advice) => !contentOf(advice).trim(), '请填写留言'],
];

/**
 * Builds the request from the form's values. Pictures are already uploaded by then, so only their
 * addresses are sent; without pictures the list is empty, not absent.
 */
const send = (advice: Advice, { signal }: { signal: AbortSignal }) => {
  const body = {
    adviceType: advice.adviceType,
    adviceContent: contentOf(advice),
    images: advice.images.map(({ imgUrl }) => imgUrl),
  };
  return post(APIS.saveAdvice, body, signal);
};

export function FeedbackForm() {
  // The pictures are objects, which `===` would tell apart even when they stand for the same file,
  // hence a comparison of their own.
  const advice = useRecordForm({ record: '', start: empty, lists: { images: isSameFile } });
  const { form, change } = advice;
  // `submit` goes to the button; everything else that `useSave` returns is spread into the page.
  const { submit, ...page } = useSave(advice, {
    checks,
    send,
    doneText: '提交成功，谢谢反馈~',
    empties: 'typed',
  });

  return (
    <FormPage
      title="意见反馈"
      right={
        <Pressable role="button" accessibilityLabel="联系客服" hitSlop={12} onPress={offerHotline}>
          <IconFont name="tishi" size={20} color={colors.text} />
        </Pressable>
      }
      {...page}
      buttons={[{ text: '提交', onPress: submit }]}
    >
      <FormSection title="请选择反馈类型（单选）" isRequired field="adviceType">
        <RadioGroup
          data={adviceTypes}
          selected={form.adviceType}
          directionEnum="column"
          textStyle={{ fontSize: 15 }}
          onChange={({ id }) => change({ adviceType: id })}
        />
      </FormSection>
      <FormSection title="留言" isRequired field="typed">
        <View style={FormStyles.fileItem}>
          <TextBox
            accessibilityLabel="留言"
            placeholder="请您尽可能细致描述，便于我们更快改进。"
            maxLength={300}
            value={form.typed}
            counted={cleanText}
            onChangeText={(typed) => change({ typed })}
          />
        </View>
      </FormSection>
      <FormSection title="添加图片" note="(最多9张，每张图片5M以内)">
        <View style={FormStyles.fileItem}>
          <View style={FormStyles.files}>
            <ImageUploadGrid
              url={APIS.file}
              maximum={9}
              selected={form.images}
              onChangeImage={(images) => change({ images })}
            />
          </View>
        </View>
      </FormSection>
    </FormPage>
  );
}

/**
 * Opened from the icon in the title bar. Dialling needs a yes; any other answer just closes the
 * question, and the form's input is not touched either way.
 */
async function offerHotline() {
  const isUrgent = await confirm({
    title: '我们需要一定时间处理您反馈的问题，若您反馈的问题急于解决，请电话联系客服',
    okText: '拨打电话',
    cancelText: '知道啦',
  });
  if (isUrgent) dialHotline();
}
