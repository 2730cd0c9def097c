import { type ComponentType, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useAppearing } from '../dialogs/windows/useAppearing';
import { StatusView } from './status/StatusView';

type Load = () => Promise<ComponentType<any>>;

/**
 * A screen whose script a browser loads only when the screen opens. `fetch` loads
 * it earlier, so that it opens at once.
 */
export function lateScreen(load: Load) {
  let Loaded: ComponentType<any> | undefined;
  const fetch = async () => (Loaded ??= await load());

  function Late(props: object) {
    const [Screen, setScreen] = useState(() => Loaded);
    const [hasFailed, setHasFailed] = useState(false);
    const open = () =>
      fetch().then(
        (screen) => setScreen(() => screen),
        () => setHasFailed(true),
      );
    useEffect(() => {
      if (!Screen) void open();
    }, [Screen]);

    if (Screen) return <Screen {...props} />;
    const retry = () => {
      setHasFailed(false);
      void open();
    };
    return hasFailed ? <StatusView status="network-error" onRetry={retry} /> : <Coming />;
  }
  return Object.assign(Late, { fetch });
}

/** Fades in, so that nothing shows if the script comes quickly. */
function Coming() {
  const opacity = useAppearing();
  return (
    <Animated.View style={[styles.coming, { opacity }]}>
      <StatusView loading />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ coming: { flex: 1 } });
