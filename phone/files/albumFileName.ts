export type AlbumItem = { url: string; type: 'photo' | 'video'; loadingStyle?: 'progress' };

let saved = 0;

/** Each name is new, so that two files saved at once don't overwrite each other. */
export const albumFileName = (type: AlbumItem['type']) =>
  `velmora-${Date.now()}-${++saved}.${type === 'video' ? 'mp4' : 'jpg'}`;
