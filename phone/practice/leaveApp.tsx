/*
 * Shows an imitation of a phone's home screen through app.drawAbove, with the app's icon as the
 * only thing to press.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../app/core/theme/theme';
import { app } from '../app';

/** A browser can't close the app. It shows the phone's home screen, where the app can be started again. */
export function leaveApp() {
  app.drawAbove(<HomeScreen />);
}

/**
 * Nothing in here closes the window again. The way back is to reload the page, which starts the
 * app afresh and drops whatever it held in memory. This relies on window.location, so it needs a
 * browser.
 */
const HomeScreen = () => (
  <app.AppWindow visible>
    <View style={styles.page}>
      <Pressable role="button" onPress={() => window.location.reload()} style={styles.app}>
        <Image source={require('../../app/assets/img/start/start.png')} style={styles.icon} />
        <Text style={styles.name}>Velmora经纪</Text>
      </Pressable>
      <Text style={styles.hint}>应用已退出，点击图标重新打开</Text>
    </View>
  </app.AppWindow>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32, backgroundColor: '#dbe5f8' },
  app: { alignItems: 'center' },
  icon: { width: 84, height: 84 },
  name: { fontSize: text.normal, color: colors.text },
  hint: { fontSize: text.small, color: colors.muted },
});
