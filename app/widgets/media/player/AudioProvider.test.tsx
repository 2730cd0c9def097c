/*
 * Taps rows of a two-row list and checks what the one player behind them was told to do. Expo's
 * audio and keep-awake modules are replaced by fakes, so a test plays the phone's part: it taps a
 * row, which mounts a fake player into `mockPlayed`, and then sends that player a status with
 * `tell`. The status runs through the real sound hook and provider back into the rows. Results are
 * read from the row texts and from `did`, the commands in their order.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';

import { listen } from '../../../core/events';
import { AudioProvider, type RowAudio, withAudio } from './AudioProvider';

type Status = {
  isLoaded?: boolean;
  playing?: boolean;
  currentTime?: number;
  duration?: number;
  error?: object;
};
type Hear = (status: Status) => void;

// The list's only player. A test says how far it has played.
let mockPlayed: { url: string; did: string[]; hear: Hear } | undefined;
/**
 * Needs a tapped recording, since `mockPlayed` is undefined before that. The async `act` lets the
 * effects and promises that a status sets off finish before the next expectation.
 */
const tell = (status: Status) => act(async () => mockPlayed!.hear(status));

/** What keeps the screen on. */
const mockAwake = new Set<string>();
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag: string) => void mockAwake.add(tag),
  deactivateKeepAwake: async (tag: string) => void mockAwake.delete(tag),
}));

jest.mock('expo-audio', () => {
  const { useEffect, useState } = jest.requireActual('react');
  return {
    setAudioModeAsync: async () => {},
    useAudioPlayer(url: string) {
      // Made once per mount, so `did` holds the commands since the recording was put into the
      // player. A new recording gets a new fake because the provider keys its hidden player by id.
      const [player] = useState(() => {
        const did: string[] = [];
        const hearers = new Set<Hear>();
        return {
          url,
          did,
          hear: (status: Status) => hearers.forEach((hear) => hear(status)),
          // The event name is ignored: a status reaches both the status hook and the sound hook's
          // own listener, which looks for errors and unwanted playing.
          addListener(_: string, hear: Hear) {
            hearers.add(hear);
            return { remove: () => hearers.delete(hear) };
          },
          play: () => void did.push('play'),
          pause: () => void did.push('pause'),
          seekTo: async (time: number) => void did.push(`to ${time}`),
        };
      });
      // On a change of recording React cleans up the old player before it runs the new one's
      // effect, so the variable ends with the new player and not with undefined.
      useEffect(() => {
        mockPlayed = player;
        return () => void (mockPlayed = undefined);
      }, [player]);
      return player;
    },
    useAudioPlayerStatus(player: { addListener: (event: string, hear: object) => void }) {
      const [status, setStatus] = useState({ currentTime: 0, duration: 0 });
      useEffect(() => void player.addListener('', setStatus), [player]);
      return status;
    },
  };
});

const Row = withAudio(({ item, audio }: { item: { id: string; audioFileUrl: string }; audio: RowAudio }) => {
  // Loading is asked first, because a recording just tapped counts as loading and as playing at
  // once.
  const state = audio.isLoading ? '…' : audio.isPlaying ? '▶' : '■';
  return <Text onPress={audio.press}>{`${item.id} ${state} ${audio.position}/${audio.duration}`}</Text>;
});

const recordings = [
  { id: 'a', audioFileUrl: 'http://office.test/a .wav\n' },
  { id: 'b', audioFileUrl: 'http://office.test/b.wav' },
];
const rows = () => screen.getAllByText(/\d/).map((row) => row.props.children);
/**
 * The space after the id keeps the match to the whole id at the start of the row text.
 */
const tap = (id: string) => userEvent.press(screen.getByText(new RegExp(`^${id} `)));

/**
 * `isThere` looks in the same list that draws the rows, so a shorter list takes away a row and its
 * right to play together.
 */
const List = ({ list }: { list: typeof recordings }) => (
  <AudioProvider isThere={(id) => list.some((recording) => recording.id === id)}>
    {list.map((item) => (
      <Row key={item.id} item={item} />
    ))}
  </AudioProvider>
);

beforeEach(() => render(<List list={recordings} />));

it('plays one recording at a time, and only when it is tapped', async () => {
  expect(mockPlayed).toBeUndefined();
  await tap('a');
  expect(mockPlayed).toMatchObject({ url: 'http://office.test/a.wav', did: ['play'] });
  expect(rows()).toEqual(['a … 0/0', 'b ■ 0/0']);
  // Has no effect: the first recording is still loading and has no duration, and `press` returns
  // early then.
  await tap('b');
  expect(mockPlayed?.url).toBe('http://office.test/a.wav');

  await tell({ isLoaded: true, playing: true, currentTime: 4, duration: 65 });
  expect(rows()).toEqual(['a ▶ 4/65', 'b ■ 0/0']);
  await tap('b');
  await tell({ isLoaded: true, playing: true, currentTime: 1, duration: 9 });
  // The first row keeps its 65 from the provider's `durations`, but its position is 0 since it is
  // no longer in the player.
  expect(rows()).toEqual(['a ■ 0/65', 'b ▶ 1/9']);
  await tap('b');
  expect(mockPlayed?.did).toEqual(['play', 'pause', 'to 0']);
});

it('counts a tapped recording as playing before its player says so', async () => {
  await tap('a');
  // `play` noted 0 as the starting place, and a current time of 0 has not moved past it, so the
  // row shows ▶ although `playing` is false.
  await tell({ isLoaded: true, playing: false, currentTime: 0, duration: 65 });
  expect(rows()[0]).toBe('a ▶ 0/65');
  expect(mockAwake.size).toBe(1);
  await tap('a');
  expect(rows()[0]).toBe('a ■ 0/65');
  expect(mockAwake.size).toBe(0);
  await tap('a');
  expect(mockPlayed?.did).toEqual(['play', 'pause', 'to 0', 'play']);
});

it('stops a recording of unknown length', async () => {
  await tap('a');
  // The player is loaded, so the missing duration doesn't count as loading and the next tap gets
  // through to `stop`.
  await tell({ isLoaded: true, playing: true, currentTime: 4, duration: 0 });
  await tap('a');
  expect(mockPlayed?.did).toEqual(['play', 'pause', 'to 0']);
});

it('stays silent after he has left the app, though the phone would play on, and goes on there by a tap', async () => {
  await tap('a');
  const playing = { isLoaded: true, playing: true, currentTime: 4, duration: 65 };
  await tell(playing);
  // A phone call pauses it, and he answers.
  await tell({ ...playing, playing: false });
  await act(() => {
    // `AppState` is a mock here and reports nothing by itself, so its listeners are called by
    // hand.
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, hear]) => hear('background'));
  });
  // Stands for the phone resuming the sound. Leaving the app has cleared `isWanted`, so the
  // listener answers with the second pause.
  await tell(playing);
  expect(mockPlayed?.did).toEqual(['play', 'pause', 'pause']);
  await tell({ ...playing, playing: false });
  await tap('a');
  await tell(playing);
  // One `play` with no seek before it: it goes on from 4 seconds, and the status that follows is
  // not answered with a pause.
  expect(mockPlayed?.did.slice(3)).toEqual(['play']);
});

it('falls silent when its row has left the list, and stays so when that is back', async () => {
  await tap('a');
  await tell({ isLoaded: true, playing: true, currentTime: 4, duration: 65 });
  await screen.rerender(<List list={recordings.slice(1)} />);
  expect(mockPlayed).toBeUndefined();
  await screen.rerender(<List list={recordings} />);
  // The duration outlives the player, so 65 is still shown for a recording that has to be tapped
  // again.
  expect(rows()).toEqual(['a ■ 0/65', 'b ■ 0/0']);
});

it('says that a recording cannot be played, and plays the next', async () => {
  const toasts: string[] = [];
  const stop = listen('globalToastShow', ({ text }) => toasts.push(text));
  await tap('a');
  await act(async () => {
    // As Android does.
    mockPlayed!.hear({ error: {}, currentTime: 0, duration: 0 });
    // Carries no error, so the failure must be remembered from the status before it.
    mockPlayed!.hear({ currentTime: 0, duration: 0 });
  });
  expect(toasts).toEqual(['音频加载错误']);
  expect(rows()).toEqual(['a ■ 0/0', 'b ■ 0/0']);
  // Gets through because giving up has emptied the player; a recording still loading would have
  // blocked it.
  await tap('b');
  expect(mockPlayed?.url).toBe('http://office.test/b.wav');
  stop();
});
