import { useEffect, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { appToast } from './toastControl';

/** A toast in the middle of the view that it stands in. Touches go through it. */
export function Toast() {
  const notice = useSyncExternalStore(appToast.subscribe, appToast.current);
  useEffect(() => {
    if (notice) appToast.appear();
  }, [notice]);
  if (!notice) return null;

  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.box, { opacity: appToast.opacity }]}>
        <Text role="alert" style={styles.text}>
          {notice.text}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: {
    maxWidth: '90%',
    paddingVertical: 10,
    paddingHorizontal: space.medium,
    borderRadius: radius.medium,
    backgroundColor: '#000',
  },
  text: { fontSize: text.normal, lineHeight: 20, textAlign: 'center', color: colors.surface },
});
