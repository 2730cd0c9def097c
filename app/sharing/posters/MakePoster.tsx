/*
 * Draws one poster, picked by type of sharing and index, inside a page that supplies the `code`.
 * The parameters split in two: index and names stay here, the rest goes on as `sharing`.
 */
import { contentOf } from '../../business/posters/contentOf';
import { posterDesigns } from '../../business/posters/posterDesigns';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { leaveSharing } from '../leaveSharing';
import { SharePicturePage } from '../SharePicturePage';

/** Draws a poster in the chosen design, to be sent or saved. */
export function MakePoster({ route: { key, params } }: ScreenProps<'MakePoster'>) {
  const { posterIndex, posterUrls, ...sharing } = params;
  // An index without a design gives undefined, and the page then gets `false` to draw instead of
  // crashing.
  const Poster = posterDesigns[sharing.sharePageType][posterIndex]?.Poster;
  return (
    <SharePicturePage
      title="制作海报"
      sharing={sharing}
      way="海报分享"
      posterName={posterUrls[posterIndex]}
      onDone={() => leaveSharing(key)}
    >
      {(code) => !!Poster && <Poster content={contentOf(sharing, code)} />}
    </SharePicturePage>
  );
}
