import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { BrokerStrip } from './PracticeBrokers.web';
import { signInForm } from './practice/signInForm.web';
import { useWatched } from './watched';

/** The app in a window of its own, with the practice brokers below it while somebody signs in. */
export const aloneInWindow = (App: ComponentType) =>
  function BareApp() {
    const fillIn = useWatched(signInForm);
    return (
      <View style={styles.fill}>
        <View style={styles.fill}>
          <App />
        </View>
        {fillIn && <BrokerStrip fillIn={fillIn} />}
      </View>
    );
  };

const styles = StyleSheet.create({ fill: { flex: 1 } });
