import { createContext, type ReactNode, useContext, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../theme/theme';

type Props = { front: string; layers: { key: string; content: ReactNode }[] };

/** False on a screen that lies behind another: there a browser measures everything as 0. */
export const LaidOutContext = createContext(true);

/** Draws screens over each other and hides all but the one in front. */
export function Layers({ front, layers }: Props) {
  const isLaidOut = useContext(LaidOutContext);
  // Hiding a screen takes a browser a while. The one that has just been covered is
  // hidden after the new one is drawn.
  const covered = useDeferredValue(front);
  // This view confines `zIndex`: else the screen in front would cover toasts and all
  // else that lies over the screens.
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
