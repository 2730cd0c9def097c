/*
 * Checks that `compressVideo` falls back to the very same object when there is no native module or
 * when it fails. The order counts: the first expectation needs `NativeModules` before the fake is
 * put there.
 */
import { NativeModules } from 'react-native';

import { compressVideo } from './compressVideo';

/**
 * Equals the default limit of `compressVideo`. A video of exactly this size is still sent as it
 * is.
 */
const limit = 5 * 1024 * 1024;
const video = {
  uri: 'file:///a.mp4',
  name: 'a.mp4',
  type: 'video/mp4',
  size: limit + 1,
  width: 1920,
  height: 1080,
};

it('makes large videos smaller where the phone can, and otherwise sends them as they are', async () => {
  expect(await compressVideo(video)).toBe(video);

  // Succeeds once and rejects from then on, for the last expectation.
  const compress = jest.fn().mockResolvedValueOnce('file:///cache/small.mp4').mockRejectedValue(new Error());
  NativeModules.VideoCompressor = { compress };
  expect(await compressVideo({ ...video, size: limit })).toMatchObject({ uri: video.uri });
  expect(compress).not.toHaveBeenCalled();
  expect(await compressVideo(video)).toMatchObject({ uri: 'file:///cache/small.mp4', name: 'small.mp4' });
  expect(compress).toHaveBeenCalledWith(video.uri, expect.objectContaining({ width: 960, height: 540 }));
  expect(await compressVideo(video)).toBe(video);
});
