/*
 * Shows the recorded calls of a proof as tiles that open the player, with buttons to add and
 * remove calls while the proof isn't locked. The list belongs to the parent: removing a call or
 * confirming the picker passes a complete new list to `onChange`, and the tiles change when it
 * comes back as `recordings`. The one state kept here is whether the picker is open.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { calledIn, callOf, type Recording } from './proof';
import { RecordingPicker } from './RecordingPicker';

type Props = {
  house: RoomRecord;
  recordings: readonly Recording[];
  /**
   * Hides the buttons for adding and removing. The tiles can still be pressed to listen.
   */
  isLocked: boolean;
  /**
   * Receives the whole list, not just the call that was added or removed.
   */
  onChange: (recordings: Recording[]) => void;
};

/** The recorded calls of a proof, with a button that adds some. */
export function EvidenceAudioTiles({ house, recordings, isLocked, onChange }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  // A tile's key is what `callOf` returns, or its index if that is empty. Pressing a tile hands
  // the player all recordings with the index of the pressed one. Removing compares the objects
  // themselves, so the call must come from the current `recordings`; an equal copy would not be
  // taken out. The name falls back from `contactName` to `more` and then to an empty text.
  return (
    <View style={styles.tiles}>
      {!isLocked && (
        <Pressable role="button" onPress={() => setIsChoosing(true)} style={[styles.tile, styles.adding]}>
          <IconFont name="yinpin" size={20} color={colors.faint} />
          <Text style={styles.addText}>上传音频</Text>
        </Pressable>
      )}
      {recordings.map((call, index) => (
        <View key={callOf(call) || index}>
          <Pressable
            role="button"
            accessibilityLabel={`播放录音${index + 1}`}
            onPress={() => push('AudioLookModal', { fileData: recordings, curentIndex: index })}
            style={styles.tile}
          >
            <View style={styles.mark}>
              <IconFont name="yinpin" size={16} color={colors.surface} />
            </View>
            {!!calledIn(call) && (
              <View style={styles.call}>
                <Text
                  numberOfLines={1}
                  style={styles.name}
                >{`“${call.contactName ?? call.more ?? ''}”`}</Text>
                <Text numberOfLines={1} style={styles.time}>
                  {call.createTimeDesc}
                </Text>
              </View>
            )}
          </Pressable>
          {!isLocked && (
            <Pressable
              role="button"
              accessibilityLabel={`移除录音${index + 1}`}
              hitSlop={8}
              onPress={() => onChange(recordings.filter((other) => other !== call))}
              style={styles.remove}
            >
              <IconFont name="bohui" size={16} color={colors.surface} />
            </Pressable>
          )}
        </View>
      ))}
      <RecordingPicker
        visible={isChoosing}
        house={house}
        recordings={recordings}
        onCancel={() => setIsChoosing(false)}
        comfirm={(chosen) => {
          // The picker's choice replaces the list instead of being added to it, so calls that
          // should stay must be in `chosen`. Cancelling closes the picker without calling
          // `onChange`.
          onChange(chosen);
          setIsChoosing(false);
        }}
      />
    </View>
  );
}

/**
 * `adding` is applied after `tile`, so its centring and surface colour win while the size stays
 * the same. `remove` is placed in the corner of the view around each tile, outside the tile's own
 * `Pressable`, which keeps removing apart from playing.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: {
    width: 153,
    height: 74,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: 10,
    borderRadius: radius.small,
    backgroundColor: colors.accent,
  },
  adding: {
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderStyle: 'dashed',
    borderColor: colors.faint,
    backgroundColor: colors.surface,
  },
  addText: { fontSize: text.small, color: colors.faint },
  mark: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surface,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  call: { flex: 1, gap: space.tiny },
  name: { fontSize: 15, color: colors.surface },
  time: { fontSize: 11, color: colors.surface },
  remove: { position: 'absolute', top: 6, right: 6 },
});
