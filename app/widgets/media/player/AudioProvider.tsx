import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';

import { globalToast } from '../../../core/toast';
import { useIsFront } from '../../page/front/useIsFront';
import type { Playback } from './playback';
import { useSoundPlayer } from './useSound';

/** A row of a list that has a recording. */
type Recording = { id: string; audioFileUrl?: string | null };

/** What the row of a recording shows and does. Times are in seconds. */
export type RowAudio = {
  isPlaying: boolean;
  isLoading: boolean;
  position: number;
  /** 0 until it has been loaded once. */
  duration: number;
  /** Only the recording in the player can be moved to another position. */
  isInPlayer: boolean;
  press: () => void;
  hold: () => void;
  playFrom: (position: number) => void;
};

const AudioContext = createContext<((recording: Recording) => RowAudio) | null>(null);

type Sound = Pick<Playback, 'isPlaying' | 'isLoading' | 'position' | 'duration'> & {
  /** Without a position it plays on. */
  play: (position?: number) => void;
  pause: () => void;
  stop: () => void;
};

type ProviderProps = {
  /** A second tap pauses and a third plays on. By default the third begins anew. */
  resumes?: boolean;
  /**
   * Whether the list still has the recording. It stops when its row has gone, since
   * nobody could stop it any more.
   */
  isThere: (id: string) => boolean;
  children: ReactNode;
};

/** One player for all recordings of a list: it plays one at a time, when its row is tapped. */
export function AudioProvider({ resumes = false, isThere, children }: ProviderProps) {
  const [current, setCurrent] = useState<{ id: string; url: string }>();
  const [sound, setSound] = useState<Sound>();
  const [durations, setDurations] = useState<Record<string, number>>({});

  function hear(id: string, next: Sound) {
    setSound(next);
    if (next.duration && next.duration !== durations[id]) {
      setDurations((known) => ({ ...known, [id]: next.duration }));
    }
  }
  function silence() {
    setCurrent(undefined);
    setSound(undefined);
  }
  function giveUp() {
    silence();
    globalToast.show('音频加载错误');
  }
  if (current && !isThere(current.id)) silence();

  function press({ id, audioFileUrl }: Recording) {
    // A missing duration alone doesn't mean that it is loading: some recordings never tell theirs.
    const isLoading = !!current && (!sound || (sound.isLoading && !sound.duration));
    if (isLoading || !audioFileUrl) return;
    if (id !== current?.id) {
      setSound(undefined);
      setCurrent({ id, url: audioFileUrl.replace(/\s/g, '') });
    } else if (sound?.isPlaying) {
      sound[resumes ? 'pause' : 'stop']();
    } else {
      // From the start if he has stopped it himself, but not if he has only looked at something else.
      sound?.play();
    }
  }

  function audioOf(recording: Recording): RowAudio {
    const { id } = recording;
    const isInPlayer = id === current?.id;
    const isPlaying = isInPlayer && !!sound?.isPlaying;
    return {
      isPlaying,
      isLoading: isInPlayer && (!sound || sound.isLoading),
      position: isInPlayer ? (sound?.position ?? 0) : 0,
      duration: durations[id] ?? 0,
      isInPlayer,
      press: () => press(recording),
      hold: () => sound?.pause(),
      playFrom: (position) => sound?.play(position),
    };
  }

  return (
    <AudioContext value={audioOf}>
      {children}
      {current && (
        <HiddenPlayer
          key={current.id}
          url={current.url}
          onChange={(next) => hear(current.id, next)}
          onFail={giveUp}
        />
      )}
    </AudioContext>
  );
}

type PlayerProps = { url: string; onChange: (sound: Sound) => void; onFail: () => void };

function HiddenPlayer({ url, onChange, onFail }: PlayerProps) {
  const isFront = useIsFront();
  const { playback, play, pause, stop } = useSoundPlayer(url);
  const { isPlaying, isLoading, hasFailed, position, duration } = playback;

  // The player is drawn when a recording is tapped, so it starts at once.
  const start = useEffectEvent(() => void play());
  useEffect(() => start(), []);
  const rest = useEffectEvent(pause);
  useEffect(() => {
    if (!isFront) rest();
  }, [isFront]);

  const tell = useEffectEvent(() =>
    onChange({
      ...{ isPlaying, isLoading, position, duration },
      play: (from) => void play(from),
      pause,
      stop,
    }),
  );
  useEffect(() => tell(), [isPlaying, isLoading, position, duration]);
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    if (hasFailed) fail();
  }, [hasFailed]);
  return null;
}

/** Gives a row the `audio` of its recording. Outside an `AudioProvider` the row shows nothing. */
export const withAudio = <Props extends { item: Recording; audio: RowAudio }>(Row: ComponentType<Props>) =>
  function RowWithAudio(props: Omit<Props, 'audio'>) {
    const audioOf = useContext(AudioContext);
    return audioOf && <Row {...({ ...props, audio: audioOf(props.item as Recording) } as Props)} />;
  };
