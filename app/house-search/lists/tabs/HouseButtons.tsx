import { LinearGradient } from 'expo-linear-gradient';
import { Animated, Pressable, StyleSheet, Text } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { HouseKind } from '../../../domain/houseTypeTabs';

type Props = {
  /** Of the list below. */
  kind: HouseKind;
  /** From 0 (in place) to 1 (out of sight). */
  slide: Animated.Value;
};

/** The ways from a house list to the map and to a new house. */
export function HouseButtons({ kind: { leaseTypeEnum, actualUseEnum }, slide }: Props) {
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [0, SIZE + 2 * MARGIN] });

  function openMap() {
    void sendBuryingPointAndSave('房源', '地图找房', '进入地图找房', { 入口: '房源' });
    push('MapIndex', { leaseType: leaseTypeEnum, actualUseEnum });
  }
  const addHouse = () => push('AddHouse', { pageType: 'add', leaseType: leaseTypeEnum, title: '新增房源' });

  return (
    <Animated.View style={[styles.buttons, { transform: [{ translateX }] }]}>
      <RoundButton icon="dituzhaofang" label="地图" onPress={openMap} />
      <RoundButton icon="tuofang" label="拓房" onPress={addHouse} />
    </Animated.View>
  );
}

const RoundButton = ({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) => (
  <Pressable role="button" accessibilityLabel={label} onPress={onPress}>
    <LinearGradient
      colors={['#35B8F6', '#376DEA']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.button}
    >
      <IconFont name={icon} size={16} color={colors.surface} />
      <Text style={styles.label}>{label}</Text>
    </LinearGradient>
  </Pressable>
);

const SIZE = 44;
const MARGIN = 15;

const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: MARGIN, bottom: 136, gap: 16 },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
  },
  label: { fontSize: 11, lineHeight: 13, fontWeight: 'bold', color: colors.surface },
});
