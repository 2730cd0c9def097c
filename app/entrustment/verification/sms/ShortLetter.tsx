/*
 * Sends a text message to the main contact of a house and, if the contact can't answer it,
 * verifies the house with the code that the broker types in. The phone is looked up first, and a
 * refusal there takes away both ways. `send` and `check` run through the same `useWork`, and their
 * results set the flags from which `SmsState`, the buttons and the code dialog are drawn.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { Explained, Refused } from '../../../core/http/failures';
import { post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../../core/theme/theme';
import { useCountdown } from '../../../core/time/useCountdown';
import { globalToast } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { useWork } from '../../../core/useWork';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { useRecord } from '../../../widgets/details/useRecord';
import { Page } from '../../../widgets/page/Page';
import { TimeLeft } from '../TimeLeft';
import { roomOf, tellVerified, useTellOnLeave } from '../verifiedHouse';
import { SmsCodeModal } from './SmsCodeModal';
import { SmsState } from './SmsState';

/**
 * In seconds: 300, the five minutes that the toast in `send` names.
 */
const PAUSE = 5 * 60;

/** Proves a house real by a text message to its main contact, who answers it or tells the broker the code. */
export function ShortLetter({ route }: ScreenProps<'ShortLetter'>) {
  const house = route.params.roomKivDetail;
  const { roomId, roomNo } = house;
  const phone = useRecord(APIS.checkVerifyPhone, { roomId });
  // Just a refusal by the server counts as unreachable. After another failure, such as a lost
  // connection, the buttons remain and the broker can still try.
  const isReachable = !(phone.failure instanceof Refused);
  const [isSent, setIsSent] = useState(false);
  const [isVerified, setIsVerified] = useState(false);
  const [codeErrorText, setCodeErrorText] = useState('');
  const [isAsking, setIsAsking] = useState(false);
  const pause = useCountdown({ from: PAUSE });
  const work = useWork();
  useTellOnLeave(house);

  // Taken at render, so the usage event in `send` reports the label that was pressed: the first
  // message counts as 发送短信, although `isSent` has been set by then.
  const sendText = isSent ? '重新发送' : '发送短信';
  // The countdown has no `left` unless it runs, so the value 0 would still count as pausing.
  const isPausing = pause.left !== undefined;
  const send = () =>
    work(async () => {
      // The button is merely greyed during the pause, not disabled, so that a press can explain
      // why nothing is sent.
      if (isPausing) return globalToast.show('每5分钟可重新发送短信，请勿频繁操作');
      // Comes before the flags and the countdown: a failed message neither shows as sent nor
      // starts the pause, and the broker can try again at once.
      if (!(await post(APIS.sendVerifySms, roomOf(house)))) throw new Explained('短信发送失败，请稍后再试');
      setIsSent(true);
      pause.start();
      sendBuryingPointAndSave('房源管理', '房源验真', sendText, { 房源ID: roomId, 房源编号: roomNo });
    });

  // Clears the error as well, or the dialog would open with the old message next time. Cancelling
  // and success both end here.
  function closeCode() {
    setIsAsking(false);
    setCodeErrorText('');
  }
  // The other screens are told through `thenTell` once the server accepts the code. The dialog
  // closes after that, so a refused code leaves it open for another attempt.
  const check = (code: string) =>
    work(async () => {
      try {
        await thenTell(post(APIS.verifyRoomSms, { ...roomOf(house), code }), () => tellVerified(house));
      } catch (error) {
        // A refusal belongs to the code and is shown in the dialog, with 验证失败 if it brings no
        // message. Other errors go on to `work`, since they say nothing about the code.
        if (!(error instanceof Refused)) throw error;
        return setCodeErrorText(error.message || '验证失败');
      }
      // Reached after success alone, because the refusal returns above. `isVerified` then removes
      // the button for sending.
      closeCode();
      setIsVerified(true);
    }, 'code');

  return (
    <Page title="短信验证码验真" background={colors.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <TimeLeft house={house} />
        <View style={styles.card}>
          <Text role="heading" style={styles.title}>
            向主要联系人发送短信
          </Text>
          {phone.isLoading ? (
            <ActivityIndicator aria-label="加载中" color={colors.faint} />
          ) : (
            <SmsState {...{ isReachable, isSent, isVerified }} phone={phone.record ?? ''} />
          )}
          {isReachable && !isVerified && !phone.isLoading && (
            <ThemedButton
              type="highlight"
              width="100%"
              style={isPausing && styles.pausing}
              fontStyle={isPausing && styles.pausingText}
              onPress={() => void send()}
            >
              {sendText}
            </ThemedButton>
          )}
        </View>
        {isReachable && !phone.isLoading && (
          <View style={styles.card}>
            <Text style={styles.question}>联系人无法回复短信？</Text>
            <Text style={styles.hint}>您可将主要联系人收到的验证码输入到下方完成验真</Text>
            <ThemedButton type="vacuity" width="100%" onPress={() => setIsAsking(true)}>
              输入验证码
            </ThemedButton>
          </View>
        )}
      </ScrollView>
      <SmsCodeModal
        visible={isAsking}
        codeErrorText={codeErrorText}
        onCancel={closeCode}
        onOk={(code) => void check(code)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: space.medium, paddingTop: 0 },
  card: {
    gap: space.medium,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  title: {
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    fontSize: text.medium,
    fontWeight: '600',
    color: colors.text,
  },
  pausing: { backgroundColor: '#F8F9FD' },
  pausingText: { color: '#7A828C' },
  question: { fontSize: text.medium, fontWeight: '600', color: colors.text },
  hint: { fontSize: 13, lineHeight: 20, color: colors.muted },
});
