import { createContext, type ReactNode, useContext, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../theme/theme';

type Props = { front: string; layers: { key: string; content: ReactNode }[] };

/** Whether a browser still lays out what stands here. A screen behind another has no measures. */
export const LaidOutContext = createContext(true);

/** Screens that lie over each other, of which one is seen. */
export function Layers({ front, layers }: Props) {
  const isLaidOut = useContext(LaidOutContext);
  // Putting a screen away takes time. The one that has just been covered waits until the new one is drawn.
  const covered = useDeferredValue(front);
  // A view of their own keeps the one in front from covering what lies over all of them.
  return (
    <View style={styles.filling}>
      {layers.map(({ key, content }) => {
        const isKept = key === front || key === covered;
        return (
          <View
            key={key}
            aria-hidden={key !== front}
            style={[styles.layer, key === front && styles.front, !isKept && styles.hidden]}
          >
            <LaidOutContext value={isLaidOut && isKept}>{content}</LaidOutContext>
          </View>
        );
      })}
    </View>
  );
}

export const LayersOverBar = ({ bar, ...layers }: Props & { bar: ReactNode }) => (
  <View style={styles.filling}>
    <Layers {...layers} />
    {bar}
  </View>
);

const styles = StyleSheet.create({
  filling: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: colors.page },
  front: { zIndex: 1 },
  hidden: { display: 'none' },
});
