import { QueryClientProvider } from '@tanstack/react-query';
import { useFonts } from 'expo-font';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { ChatLine } from '../phone/chats/ChatLine';
import { emit, useAppEvent } from './core/events';
import { useAppWindow } from './core/native/appWindow';
import { hearMouseAndKeys } from './core/native/mouse-and-keys/hearMouseAndKeys';
import { playedEnvironment } from './core/native/platform';
import { GestureRoot } from './core/native/touch/GestureRoot';
import { useDoubleTapGuard } from './core/native/touch/useDoubleTapGuard';
import { queryClient } from './core/queryClient';
import { loadOr, storage } from './core/storage/storage';
import { keepTextSizes } from './core/theme/textSizes';
import { ThemeProvider } from './core/theme/ThemeContext';
import { toastFailure } from './core/toast';
import type { Upgrade } from './domain/replies/phones';
import { missingSettings, setConfigParams } from './start-up/environment';
import { RootBoundary } from './start-up/failures/RootBoundary';
import { outliveErrors } from './start-up/failures/uncaught';
import { MissingSettings } from './start-up/MissingSettings';
import { NavigatorHost } from './start-up/NavigatorHost';
import { PersonWatermark } from './start-up/PersonWatermark';
import { UpgradeDialog } from './start-up/UpgradeDialog';
import { checkVersion } from './start-up/versionCheck';
import { DialogHost } from './widgets/dialogs/DialogHost';
import { useFreePicker } from './widgets/uploads/picking/stuckPicker';

keepTextSizes();
outliveErrors();
hearMouseAndKeys();

const THREE_HOURS = 10_800_000;
/** How long (in ms) the app waits for a slow version service, with and without a session. */
const LONGEST_WAITS = { work: 2000, signIn: 10_000 };

type Props = { env?: string };

export const AppRoot = (props: Props) => (
  <RootBoundary>
    <App {...props} />
  </RootBoundary>
);

function App({ env = playedEnvironment }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [upgrade, setUpgrade] = useState<Upgrade>();
  const [fontsLoaded, fontError] = useFonts({ iconfont: require('./assets/iconfont.ttf') });
  useState(() => setConfigParams(env));
  const guard = useDoubleTapGuard();
  useFreePicker();
  useAppWindow();
  const missing = missingSettings(env);

  const askForVersion = (source?: string) =>
    checkVersion().then(
      (answer) => {
        if (answer === 'none' && source) emit('versionUpdateHide');
        if (typeof answer === 'object') setUpgrade(answer);
        else setIsOpen(true);
      },
      (error) => {
        if (source) toastFailure(error, '检查更新失败，请稍后再试');
        // The app also works if the version can't be checked.
        setIsOpen(true);
      },
    );

  useEffect(() => {
    void askForVersion();
    const open = () => setIsOpen(true);
    const timers = [setTimeout(open, LONGEST_WAITS.signIn)];
    // If the answer comes later, an upgrade is still offered.
    void loadOr('managerSid', '').then((sid) => sid && timers.push(setTimeout(open, LONGEST_WAITS.work)));
    return () => timers.forEach(clearTimeout);
  }, []);
  useAppEvent('UpgradeChange', (source) => void askForVersion(source));

  function declineUpgrade() {
    void storage.save({ key: 'upgrade', data: 'unUpgrade', expires: THREE_HOURS });
    setUpgrade(undefined);
    setIsOpen(true);
  }

  if (missing.length) return <MissingSettings names={missing} />;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {/* No view of the phone's own: in one that has taken a touch no list would scroll. */}
      <View style={styles.guard} {...guard}>
        <QueryClientProvider client={queryClient}>
          <ThemeProvider>
            {/* A folded iPhone would move its clock beside the page, over the right of our headers. */}
            <StatusBar style="dark" verticalBarBehaviorIOS="disabled" />
            {/* Around all pages: on Android a gesture keeps only those from scrolling that lie inside of it. */}
            <GestureRoot>
              <PersonWatermark>
                <NavigatorHost isOpen={isOpen && (fontsLoaded || !!fontError)} />
              </PersonWatermark>
            </GestureRoot>
            {upgrade && <UpgradeDialog uploadData={upgrade} onChangeVersion={declineUpgrade} />}
            <DialogHost />
            <ChatLine />
          </ThemeProvider>
        </QueryClientProvider>
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ guard: { display: 'contents' } });
