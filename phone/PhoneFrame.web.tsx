import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScrollView } from '../app/core/theme/ScrollView';
import type { PhoneInBrowser } from './browserWindow.web';
import { BrokerList } from './PracticeBrokers.web';
import { signInForm } from './practice/signInForm.web';
import { useWatched } from './watched';

const WIDTH = 375;
const LOWEST = 568;
const HIGHEST = 812;
const BEZEL = 10;
const MARGIN = 24;

/** The `practicePhone` of the app inside the frame, once it has started. */
export function phoneInFrame() {
  const inner = document.querySelector('iframe')?.contentWindow;
  return (inner as { practicePhone?: PhoneInBrowser } | null | undefined)?.practicePhone;
}

/** The app in a drawn phone, at its true size, with the practice brokers listed beside it. */
export function PhoneFrame() {
  // Chosen once, since the app reads the size of its window only once. A page that gets too low for the phone scrolls.
  const [height] = useState(() =>
    Math.min(Math.max(window.innerHeight - 2 * (MARGIN + BEZEL), LOWEST), HIGHEST),
  );
  const [phone, setPhone] = useState<PhoneInBrowser>();
  const fillIn = useWatched(phone?.signInForm ?? signInForm);
  useEffect(() => document.getElementById('start')?.remove(), []);

  return (
    <ScrollView style={styles.desk} contentContainerStyle={styles.things}>
      <View style={styles.phone}>
        <iframe
          title="Velmora经纪"
          src={document.location.href}
          allow="camera; microphone; clipboard-write"
          onLoad={() => setPhone(phoneInFrame())}
          style={{ width: WIDTH, height, border: 0, borderRadius: 26, background: '#fff' }}
        />
      </View>
      <BrokerList fillIn={fillIn} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  desk: { flex: 1, overflowX: 'auto', backgroundColor: '#EAEFF8' } as object,
  things: {
    // Below this the page scrolls sideways.
    minWidth: 'min-content',
    minHeight: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    gap: 56,
    padding: MARGIN,
  } as object,
  phone: {
    padding: BEZEL,
    borderRadius: 36,
    backgroundColor: '#1B2333',
    boxShadow: '0 24px 60px rgba(27, 35, 51, 0.22)',
  },
});
