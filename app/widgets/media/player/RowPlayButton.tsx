import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '../../../core/theme/theme';
import type { RowAudio } from './AudioProvider';

type Props = {
  audio: RowAudio;
  /** For screen readers: what a tap does while it plays. */
  stopText?: string;
  spinnerColor?: string;
  /** Called after each tap. */
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Plays and stops the recording of a row. While that is loading, a spinner takes the place of the children. */
export const RowPlayButton = ({ audio, stopText = '停止', spinnerColor, onPress, ...look }: Props) => (
  <Pressable
    role="button"
    accessibilityLabel={audio.isPlaying ? stopText : '播放录音'}
    hitSlop={8}
    onPress={() => {
      audio.press();
      onPress?.();
    }}
    style={look.style}
  >
    {audio.isLoading ? <ActivityIndicator size="small" color={spinnerColor ?? colors.text} /> : look.children}
  </Pressable>
);
