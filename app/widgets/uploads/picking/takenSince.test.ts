import { File, Paths } from 'expo-file-system';
import { createVideoPlayer } from 'expo-video';

import { takenSince } from './takenSince';

jest.mock('expo-video', () => ({ createVideoPlayer: jest.fn() }));

it('measures a video, since forms take none without its length', async () => {
  const player = {
    duration: 0,
    availableVideoTracks: [] as object[],
    addListener: (_: string, hear: (now: object) => void) =>
      setTimeout(() => {
        hear({ status: 'loading' });
        Object.assign(player, {
          duration: 15.5,
          availableVideoTracks: [{ size: { width: 1920, height: 1080 } }],
        });
        hear({ status: 'readyToPlay' });
      }),
    release: jest.fn(),
  };
  jest.mocked(createVideoPlayer).mockReturnValue(player as never);
  const file = new File(Paths.cache, 'ImagePicker', 'taken.mp4');
  file.create({ intermediates: true });
  // It needs some content: an empty file counts as a cancelled shot and is passed over.
  await file.write('video');

  const measures = { type: 'video', duration: 15_500, width: 1920, height: 1080 };
  // Time 0 admits a file of any age. The player's 15.5 seconds become 15,500 ms, and the file's
  // new name, `taken-taken.mp4`, still contains the old one.
  expect(await takenSince(0)).toEqual([{ uri: expect.stringContaining('taken.mp4'), ...measures }]);
  expect(player.release).toHaveBeenCalled();
});
