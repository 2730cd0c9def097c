/*
 * Shows where a face check stands and offers the way on from there. The table `views` decides
 * everything: the texts, whether a retry is offered and whether the screen leaves by itself.
 * `FaceVerification` passes the status in and acts on the two callbacks, and asks `isFinal` what
 * the back key should do.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { useCountdown } from '../../core/time/useCountdown';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

type Look = { picture?: number; title: string; message?: string; canRetry?: boolean; leaves?: boolean };

/**
 * `satisfies` checks each entry but keeps the exact keys, from which `ResultStatus` is derived. A
 * status with neither `canRetry` nor `leaves`, such as `pendingVerify`, offers no button and waits
 * for the parent to change it.
 */
const views = {
  noPermission: {
    title: '未获取到相机权限',
    message: '请在应用设置>Velmora经纪中开启“相机”权限',
    canRetry: true,
  },
  pendingVerify: { title: '加载中...' },
  success: { picture: require('../../assets/img/account/facePassed.png'), title: '认证通过', leaves: true },
  failure: {
    picture: require('../../assets/img/account/faceFailed.png'),
    title: '认证未通过',
    message: '刷脸认证未通过，识别结果为非本人，请确认是否为本人再发起认证',
    canRetry: true,
  },
  noAnswer: {
    picture: require('../../assets/img/account/faceFailed.png'),
    title: '认证未完成',
    message: '网络异常，未能获取认证结果，请重试',
    canRetry: true,
  },
  limitAmountReached: {
    picture: require('../../assets/img/account/faceLimit.png'),
    title: '认证次数过多',
    message: '您今天的认证失败次数过多，请24小时后再试',
    leaves: true,
  },
} satisfies Record<string, Look>;

export type ResultStatus = keyof typeof views;

/** Whether the screen closes by itself after this status. */
export const isFinal = (status: string) => !!(views as Record<string, Look>)[status]?.leaves;

/**
 * What `onLeave` does depends on the status: after `success` the check closes and the session goes
 * on, after `limitAmountReached` the broker is logged out.
 */
type Props = { status: ResultStatus; onRetry: () => void; onLeave: () => void };

export function FaceResult({ status, onRetry, onLeave }: Props) {
  // The annotation is needed: without it, fields that some entries lack couldn't be read from the
  // union.
  const { picture, title, message, canRetry, leaves }: Look = views[status];
  return (
    <View style={styles.page}>
      {picture && <Image source={picture} style={styles.picture} />}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {message && <Text style={styles.message}>{message}</Text>}
      {leaves && <Leaving onLeave={onLeave} />}
      {canRetry && (
        <ThemedButton type="highlight" radius marginTop={space.large} onPress={onRetry}>
          重新认证
        </ThemedButton>
      )}
    </View>
  );
}

/**
 * A component of its own, so that the countdown starts when a final status appears and not while
 * the check is still pending.
 */
function Leaving({ onLeave }: { onLeave: () => void }) {
  const { left } = useCountdown({ from: 3, startsAtOnce: true, onEnd: onLeave });
  // `left` may be missing once the countdown is over, and the text then stays at 0.
  return <Text style={styles.message}>{left ?? 0}秒后返回</Text>;
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    // Puts the result a little above the middle.
    paddingBottom: 120,
    paddingHorizontal: 40,
    backgroundColor: colors.surface,
  },
  picture: { width: 120, height: 120 },
  title: { fontSize: text.title, fontWeight: 'bold', color: colors.text },
  message: { textAlign: 'center', fontSize: text.normal, lineHeight: 22, color: colors.muted },
});
