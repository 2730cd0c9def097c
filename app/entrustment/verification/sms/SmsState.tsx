/*
 * Draws the message part of proving a house, choosing one of three views from its props and
 * keeping no state of its own. The order of the checks decides the view: an unreachable contact
 * first, then a finished proof, then the explanation of what will be sent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';

type Props = {
  /** The main contact's number, masked by the office. Empty if it couldn't be loaded. */
  phone: string;
  /** Whether the contact can receive text messages. */
  isReachable: boolean;
  isSent: boolean;
  isVerified: boolean;
};

/** Shows whether the message was sent and answered. */
export function SmsState({ phone, isReachable, isSent, isVerified }: Props) {
  // Wins over isVerified: with isReachable false and isVerified true the red notice is still
  // shown.
  if (!isReachable) {
    return (
      <View style={styles.line}>
        <IconFont name="qingchu1" size={18} color="#FA3326" />
        <Text style={styles.text}>
          该联系方式不支持发送短信，可选择其他验真方式或将主要联系人的号码修改后再验真
        </Text>
      </View>
    );
  }
  // Returns before the part below, so 发送成功 can't stay beside the success line while isSent is
  // still true.
  if (isVerified) {
    return (
      <View style={[styles.line, styles.done]}>
        <IconFont name="xuanzhong1" size={24} color={GREEN} />
        <Text style={[styles.text, styles.good]}>房源验真成功！</Text>
      </View>
    );
  }
  return (
    <>
      <Text style={styles.text}>
        即将向主要联系人
        {!!phone && (
          <>
            手机号：<Text style={styles.phone}>{phone}</Text>
          </>
        )}
        发送短信，该联系人回复短信验证码即可完成验真任务。
      </Text>
      {isSent && (
        <Text role="status" style={[styles.text, styles.good]}>
          发送成功！请耐心等待主要联系人回复验证码
        </Text>
      )}
    </>
  );
}

/**
 * Must stay above the styles, which read it as the module loads. The component may read it from
 * further up, as it runs later.
 */
const GREEN = '#3DA455';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space.small },
  done: { justifyContent: 'center', alignItems: 'center', paddingVertical: space.medium },
  text: { flexShrink: 1, fontSize: text.normal, lineHeight: 22, color: colors.text },
  phone: { fontWeight: '600' },
  good: { color: GREEN },
});
