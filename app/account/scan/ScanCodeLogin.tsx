/*
 * Asks the broker to confirm a sign-in on another device and sends the scanned id when he does.
 * `useChange` is given the request, what to tell on failure and what to do on success. Success
 * leads to the home tab after a short wait, a refusal to the error page.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { INVALID_CODE } from '../../business/openScanCode';
import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { holdTapsBriefly } from '../../core/native/touch/doubleTaps';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePerson } from '../../core/session/person';
import { colors, text } from '../../core/theme/theme';
import { pause } from '../../core/time/timers';
import { globalToast } from '../../core/toast';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useChange } from '../../widgets/changes/useChange';
import { ScanPage } from './ScanPage';

/** Signs the broker in on the device whose code he has scanned. */
export function ScanCodeLogin({ navigation, route }: ScreenProps<'ScanCodeLogin'>) {
  const { data: person } = usePerson();
  const change = useChange();
  // Keeps the button in its loading state from success until the page is left.
  const [isDone, setIsDone] = useState(false);

  const scanLogin = () =>
    change({
      record: `code ${route.params.id}`,
      act: 'sign in',
      about: '扫码登录',
      send: (signal) => post(APIS.scanLogin, { id: route.params.id }, signal),
      // Only a refusal by the server means that the code is of no use. After other failures, such
      // as a lost connection, the broker stays here and can tap again.
      tell(reason, error) {
        if (error instanceof Refused) navigation.navigate('ScanCodeError', { status: INVALID_CODE });
        else globalToast.show(reason);
      },
      async onDone() {
        setIsDone(true);
        // Gives him a second to see that it has worked.
        await pause(1000);
        // He may have left during that second, and must not be pulled to the home tab from
        // elsewhere.
        if (!navigation.isFocused()) return;
        // His next tap was meant for this page.
        holdTapsBriefly();
        navigation.navigate('TabHome');
      },
    });

  return (
    <ScanPage
      title="扫码登录"
      picture={require('../../assets/img/account/computer.png')}
      buttons={
        <>
          <ThemedButton type="highlight" width="100%" radius loading={isDone} onPress={scanLogin}>
            一键登录
          </ThemedButton>
          <ThemedButton type="text" width="100%" onPress={navigation.goBack}>
            取消
          </ThemedButton>
        </>
      }
    >
      <Text style={styles.account}>{`Velmora网账号 ${person?.name ?? ''} 在其他设备登录`}</Text>
      <Text style={styles.hint}>{'请确认是本人操作\n并确保二维码来源安全'}</Text>
    </ScanPage>
  );
}

const styles = StyleSheet.create({
  account: {
    textAlign: 'center',
    fontSize: text.medium,
    lineHeight: 24,
    fontWeight: 'bold',
    color: colors.text,
  },
  hint: { textAlign: 'center', fontSize: text.normal, lineHeight: 22, color: colors.muted },
});
