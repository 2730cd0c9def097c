/*
 * Offers the ways of sharing as a row of radio buttons above a preview of the chosen one. The
 * sheet can open before its data is there: `loading` fills the state when it resolves, and until
 * then a spinner takes the place of the preview. Choosing a mode only changes the local state. The
 * caller learns the result through `onClose`, which gets the mode on confirmation and nothing on
 * cancelling.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import type { Sharing } from '../../../domain/sharing';
import { BottomSheet } from '../../../widgets/dialogs/BottomSheet';
import { DialogButtons } from '../../../widgets/dialogs/DialogButtons';
import { MultiImagePreviewPane, PosterPreviewPane, PuzzlePreviewPane } from '../previews/PicturePreviews';
import { ShareCardPreview } from '../previews/ShareCardPreview';
import { type ShareMode, shareModes } from './shareModes';

/**
 * Keyed by the mode's name, so a name added to the type without a preview fails to compile.
 */
const previews: Record<ShareMode['name'], ComponentType<{ sharing: Sharing }>> = {
  微信分享: ShareCardPreview,
  海报分享: PosterPreviewPane,
  拼图分享: PuzzlePreviewPane,
  多图分享: MultiImagePreviewPane,
};

type Props = {
  visible: boolean;
  /** Takes a while if the broker's card isn't on the phone yet. */
  loading: Promise<Sharing>;
  /**
   * Called without a mode if the broker cancels.
   */
  onClose: (chosen?: ShareMode) => void;
};

/** Lets the broker choose how to share something, with a preview of each way. */
export function ShareModeModal({ visible, loading, onClose }: Props) {
  const [sharing, setSharing] = useState<Sharing>();
  // `void` keeps the effect from returning the promise, since React takes a returned value for a
  // cleanup function. The effect runs again only for a different promise.
  useEffect(() => void loading.then(setSharing), [loading]);
  // Modes are compared by identity below, so this has to be an entry of `shareModes` itself, not a
  // copy.
  const [chosen, choose] = useState<ShareMode>(shareModes[0]);
  // Calls `onClose` without arguments. Passed on directly, `onClose` could take a press event for
  // the chosen mode.
  const cancel = () => onClose();
  // The capital letter matters: JSX would treat a lowercase name as a built-in element.
  const Preview = previews[chosen.name];

  // The confirm button is added only once `sharing` is there, so a mode can't be confirmed before
  // its data has loaded. Modes can be switched and the sheet cancelled meanwhile.
  return (
    <BottomSheet visible={visible} onClose={cancel} style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        请选择展示方式
      </Text>
      <View role="radiogroup" style={styles.modes}>
        {shareModes.map((mode) => (
          <Pressable
            key={mode.name}
            role="radio"
            aria-checked={mode === chosen}
            onPress={() => choose(mode)}
            style={styles.mode}
          >
            <View style={styles.disc}>
              <IconFont name={mode.icon} size={24} color={mode.color} />
            </View>
            <Text style={styles.name}>{mode.name}</Text>
            <View style={[styles.pointer, mode === chosen && styles.pointing]} />
          </Pressable>
        ))}
      </View>
      <View style={styles.pane}>
        <View style={styles.preview}>
          {sharing ? (
            <Preview sharing={sharing} />
          ) : (
            <ActivityIndicator
              aria-label="加载中"
              size="large"
              color={colors.active}
              style={styles.preview}
            />
          )}
        </View>
        <DialogButtons
          buttons={[
            { text: '取消', onPress: cancel, style: styles.cancel },
            ...(sharing ? [{ text: '确定', onPress: () => onClose(chosen) }] : []),
          ]}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * `pointer` is a box without content whose transparent borders form a triangle; `pointing` colours
 * the bottom border, which makes it point up at the chosen mode. Each mode has one, so choosing
 * moves nothing. The pane is 430 high on a screen of 800, but 380 on one of 600.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: '100%',
    paddingTop: space.medium,
    paddingHorizontal: 10,
    backgroundColor: '#222836',
  },
  title: { marginBottom: space.medium, textAlign: 'center', fontSize: text.large, color: colors.surface },
  modes: { flexDirection: 'row' },
  mode: { flex: 1, alignItems: 'center', gap: space.small },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.surface,
  },
  name: { fontSize: text.small, color: colors.surface },
  pointer: { borderWidth: 10, borderTopWidth: 0, borderColor: 'transparent' },
  pointing: { borderBottomColor: colors.surface },
  pane: {
    // On small phones there is less room below the bars.
    height: Math.min(430, screen.height - 220),
    // The window may have become smaller since, as in a split screen.
    flexShrink: 1,
    marginHorizontal: 10,
    marginBottom: space.medium,
    overflow: 'hidden',
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  preview: { flex: 1 },
  cancel: { color: colors.muted },
});
