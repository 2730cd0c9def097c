import { useEffect } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { ScrollView } from '../app/core/theme/ScrollView';
import { colors, space, text } from '../app/core/theme/theme';

const WIDTH = 375;
const HEIGHT = 812;
const BEZEL = 10;
const MARGIN = 24;

const brokers = [
  ['13800000001', '全部权限'],
  ['13800000002', '不能查看房源和客户'],
  ['13800000003', '摄影师'],
  ['13800000004', '其他团队的经纪人'],
];

/** The `practicePhone` of the app inside the frame, once it has started. */
export function phoneInFrame(): unknown {
  const inner = document.querySelector('iframe')?.contentWindow;
  return (inner as { practicePhone?: unknown } | null | undefined)?.practicePhone;
}

/** The app in a drawn phone, at its true size, with the practice brokers listed beside it. */
export function PhoneFrame() {
  const window = useWindowDimensions();
  useEffect(() => document.getElementById('start')?.remove(), []);
  // In a low window the whole phone is scaled down. The app inside still measures its full size.
  const scale = Math.min(1, (window.height - 2 * MARGIN) / (HEIGHT + 2 * BEZEL));
  const size = { width: (WIDTH + 2 * BEZEL) * scale, height: (HEIGHT + 2 * BEZEL) * scale };

  return (
    <ScrollView style={styles.desk} contentContainerStyle={styles.things}>
      <View style={size}>
        <View style={[styles.phone, { transform: [{ scale }] }]}>
          <iframe
            title="Velmora经纪"
            src={document.location.href}
            allow="camera; microphone; clipboard-write"
            style={{ width: WIDTH, height: HEIGHT, border: 0, borderRadius: 26, background: '#fff' }}
          />
        </View>
      </View>
      <View style={styles.notes}>
        <Text role="heading" style={styles.name}>
          Velmora经纪
        </Text>
        <Text style={styles.label}>练习账号（密码均为 Velmora1）</Text>
        {brokers.map(([phone, rights]) => (
          <View key={phone} style={styles.broker}>
            <Text selectable style={styles.number}>
              {phone}
            </Text>
            <Text style={styles.label}>{rights}</Text>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  desk: { flex: 1, backgroundColor: '#EAEFF8' },
  things: {
    minHeight: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    gap: 56,
    padding: MARGIN,
  },
  phone: {
    width: WIDTH + 2 * BEZEL,
    height: HEIGHT + 2 * BEZEL,
    padding: BEZEL,
    borderRadius: 36,
    transformOrigin: 'top left',
    backgroundColor: '#1B2333',
    boxShadow: '0 24px 60px rgba(27, 35, 51, 0.22)',
  },
  notes: { gap: space.small, minWidth: 240 },
  name: { marginBottom: space.small, fontSize: 26, fontWeight: 'bold', color: colors.text },
  broker: { flexDirection: 'row', alignItems: 'baseline', gap: space.medium },
  number: { fontSize: text.small, color: colors.text, fontVariant: ['tabular-nums'] },
  label: { fontSize: text.small, color: colors.muted },
});
