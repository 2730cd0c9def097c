import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../app/core/theme/theme';
import { app } from '../app';

/** A browser can't close the app. It shows the phone's home screen, where the app can be started again. */
export function leaveApp() {
  app.drawAbove(<HomeScreen />);
}

const HomeScreen = () => (
  <app.AppWindow visible>
    <View style={styles.page}>
      <Pressable role="button" onPress={() => window.location.reload()} style={styles.app}>
        <View style={styles.icon}>
          <Text style={styles.letter}>V</Text>
        </View>
        <Text style={styles.name}>Velmora经纪</Text>
      </Pressable>
      <Text style={styles.hint}>应用已退出，点击图标重新打开</Text>
    </View>
  </app.AppWindow>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32, backgroundColor: '#dbe5f8' },
  app: { alignItems: 'center', gap: 8 },
  icon: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.active,
  },
  letter: { fontSize: 34, fontWeight: 'bold', color: colors.surface },
  name: { fontSize: text.normal, color: colors.text },
  hint: { fontSize: text.small, color: colors.muted },
});
