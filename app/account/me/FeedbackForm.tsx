import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast, toastFailure } from '../../core/toast';
import { stripEmoji } from '../../core/tool/stripEmoji';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { confirm } from '../../widgets/dialogs/confirm';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { Page } from '../../widgets/page/Page';
import { ImageUploadGrid } from '../../widgets/uploads/ImageUploadGrid';
import type { UploadedImage } from '../../widgets/uploads/uploadedFiles';
import { dialHotline } from './dialHotline';
import { FormSection } from './FormSection';
import { RadioOption } from './RadioOption';

const adviceTypes = [
  { id: 'IMPROVE', name: '改进建议' },
  { id: 'FUNCTIONAL_DEFECT', name: '功能缺陷' },
  { id: 'BUG', name: '技术bug' },
];
const LONGEST = 300;

type Advice = { adviceType: string; typed: string; images: UploadedImage[] };
const empty: Advice = { adviceType: '', typed: '', images: [] };

export function FeedbackForm() {
  const [advice, setAdvice] = useState(empty);
  const [isSending, setIsSending] = useState(false);
  const { adviceType, typed, images } = advice;
  const adviceContent = stripEmoji(typed.trim());
  const change = (part: Partial<Advice>) => setAdvice((now) => ({ ...now, ...part }));

  async function send() {
    if (!adviceType) return globalToast.show('请选择反馈类型');
    if (!adviceContent.trim()) return globalToast.show('请填写留言');

    setIsSending(true);
    try {
      await post(APIS.saveAdvice, { adviceType, adviceContent, images: images.map(({ imgUrl }) => imgUrl) });
      setAdvice(empty);
      globalToast.show('提交成功，谢谢反馈~');
    } catch (error) {
      toastFailure(error);
    }
    setIsSending(false);
  }

  return (
    <Page
      title="意见反馈"
      background={colors.page}
      right={
        <Pressable role="button" accessibilityLabel="联系客服" hitSlop={12} onPress={offerHotline}>
          <IconFont name="tishi" size={20} color={colors.text} />
        </Pressable>
      }
      footer={
        <ThemedButton type="highlight" width="auto" style={styles.send} onPress={send}>
          提交
        </ThemedButton>
      }
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <FormSection title="请选择反馈类型（单选）" isRequired>
          <View role="radiogroup">
            {adviceTypes.map(({ id, name }) => (
              <RadioOption
                key={id}
                label={name}
                isChosen={id === adviceType}
                onPress={() => change({ adviceType: id })}
              />
            ))}
          </View>
        </FormSection>
        <FormSection title="留言" isRequired>
          <View style={styles.message}>
            <TextInput
              multiline
              maxLength={LONGEST}
              accessibilityLabel="留言"
              placeholder="请您尽可能细致描述，便于我们更快改进。"
              placeholderTextColor={colors.faint}
              value={typed}
              onChangeText={(next) => change({ typed: next })}
              style={styles.input}
            />
            <Text style={styles.count}>{`${adviceContent.length}/${LONGEST}`}</Text>
          </View>
        </FormSection>
        <FormSection title="添加图片" note="(最多9张，每张图片5M以内)">
          <ImageUploadGrid
            url={APIS.file}
            maximum={9}
            selected={images}
            onChangeImage={(next) => change({ images: next })}
          />
        </FormSection>
      </ScrollView>
      <LoadingOverlay visible={isSending} />
    </Page>
  );
}

async function offerHotline() {
  const isUrgent = await confirm({
    title: '我们需要一定时间处理您反馈的问题，若您反馈的问题急于解决，请电话联系客服',
    okText: '拨打电话',
    cancelText: '知道啦',
  });
  if (isUrgent) dialHotline();
}

const styles = StyleSheet.create({
  content: { gap: space.medium, padding: space.medium },
  message: { padding: 12, gap: space.small, borderRadius: radius.medium, backgroundColor: colors.field },
  input: {
    minHeight: 110,
    padding: 0,
    textAlignVertical: 'top',
    fontSize: text.normal,
    lineHeight: 22,
    color: colors.text,
    outlineWidth: 0,
  },
  count: { alignSelf: 'flex-end', fontSize: text.small, color: colors.faint },
  send: { alignSelf: 'stretch', margin: space.medium, borderRadius: 22 },
});
