/*
 * Draws the bottom bar from a fixed table of tabs and passes each tap to the handler that
 * tabPresses keeps under the tab's name. Which tab is lit depends on position alone: the index in
 * the table is compared with the navigator's index. The table must therefore keep the order of the
 * screens in TabHome.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fetchedAhead } from '../core/native/fetchedAhead';
import { colors, ground } from '../core/theme/theme';
import { TabBarIcon } from './TabBarIcon';
import { tabPresses } from './tabPresses';

const ACTIVE = '#5075EF';

/**
 * The names must match the keys of tabPresses. Each picture has its own literal require, because
 * the bundler has to find the paths without running the code.
 */
const tabs = [
  {
    name: 'Home',
    label: '首页',
    normalImage: require('../assets/img/bottom-tab-icon/home.png'),
    selectedImage: require('../assets/img/bottom-tab-icon/homeSelected.png'),
  },
  {
    name: 'NewHouse',
    label: '房源',
    normalImage: require('../assets/img/bottom-tab-icon/house.png'),
    selectedImage: require('../assets/img/bottom-tab-icon/houseSelected.png'),
  },
  {
    name: 'CustomerList',
    label: '客户',
    normalImage: require('../assets/img/bottom-tab-icon/customer.png'),
    selectedImage: require('../assets/img/bottom-tab-icon/customerSelected.png'),
  },
  {
    name: 'Message',
    label: '消息',
    normalImage: require('../assets/img/bottom-tab-icon/message.png'),
    selectedImage: require('../assets/img/bottom-tab-icon/messageSelected.png'),
  },
  {
    name: 'Me',
    label: '我的',
    normalImage: require('../assets/img/bottom-tab-icon/me.png'),
    selectedImage: require('../assets/img/bottom-tab-icon/meSelected.png'),
  },
];

// On a bad line a tapped tab would lose its picture.
for (const { normalImage, selectedImage } of tabs) [normalImage, selectedImage].forEach(fetchedAhead);

/**
 * The bar grows by the inset at the bottom of the screen and pads it away again. An inset of 34
 * gives a height of 84, of which the tabs keep 50.
 */
export function TabBar({ state, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="tablist" style={[styles.bar, { height: 50 + bottom, paddingBottom: bottom }]}>
      <Image source={require('../assets/img/bottom-tab-icon/background.png')} style={ground} />
      {tabs.map(({ name, label, ...images }, index) => {
        // With index 1 in the navigator's state, the second entry, NewHouse, is lit.
        const focused = state.index === index;
        return (
          <Pressable
            key={name}
            role="tab"
            aria-selected={focused}
            onPress={() => tabPresses[name](navigation, focused)}
            style={styles.tab}
          >
            <TabBarIcon {...images} type={name === 'Message' ? 'msg' : undefined} focused={focused} />
            <Text style={[styles.label, focused && styles.active]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 11, color: colors.faint },
  active: { color: ACTIVE },
});
