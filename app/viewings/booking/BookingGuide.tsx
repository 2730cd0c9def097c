/*
 * Shows a guide picture in a window over the page and counts down from 3. Until the count reaches
 * zero, taps and the back key do nothing; after that either closes the window. It opens whenever
 * it is mounted, and only writes the `guideImg` key without reading it.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { settings } from '../../core/settings';
import { storage } from '../../core/storage/storage';
import { colors, space, text } from '../../core/theme/theme';
import { AppWindow } from '../../widgets/dialogs/windows/AppWindow';
import { Picture } from '../../widgets/media/Picture';

const SECONDS = 3;
const picture = settings.environments.production.webHost + '/mobile/davur/webView/guide.png';

/** Explains bookings to a broker once. It can be closed after `SECONDS`. */
export function BookingGuide() {
  const [isOpen, setIsOpen] = useState(true);
  const [left, setLeft] = useState(SECONDS);
  useEffect(() => {
    // Saved when the countdown ends, not on closing: a broker who leaves the page earlier isn't
    // recorded as having seen the guide.
    if (!left) return void storage.save({ key: 'guideImg', data: 'close', expires: null });
    // Each new `left` starts one timer, so 3, 2, 1, 0 takes about three seconds. The cleanup stops
    // it if the page goes away.
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);

  const close = () => {
    if (!left) setIsOpen(false);
  };

  return (
    <AppWindow visible={isOpen} onBack={close}>
      <Pressable role="button" accessibilityLabel="关闭引导" onPress={close} style={styles.cover}>
        <Picture url={picture} style={styles.picture} />
        <Text style={styles.count}>{left ? `${left}s` : ''}</Text>
      </Pressable>
    </AppWindow>
  );
}

const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.medium,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  picture: { width: 326, height: 200, backgroundColor: 'transparent' },
  count: { height: 24, fontSize: text.large, color: colors.surface },
});
