import { useEffect, useSyncExternalStore } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, Text } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { appToast } from './toastControl';

/** A toast in the middle of what the keyboard leaves of a window. Touches go through it. */
export function Toast() {
  const notice = useSyncExternalStore(appToast.subscribe, appToast.current);
  useEffect(() => {
    if (notice) appToast.appear();
  }, [notice]);

  // Always there, since it learns of a keyboard only when that opens.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.layer}>
      {notice && (
        <Animated.View style={[styles.box, { opacity: appToast.opacity }]}>
          <Text role="alert" style={styles.text}>
            {notice.text}
          </Text>
        </Animated.View>
      )}
    </KeyboardAvoidingView>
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
