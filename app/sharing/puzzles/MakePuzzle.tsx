import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { leaveSharing } from '../leaveSharing';
import { SharePicturePage } from '../SharePicturePage';
import { PuzzlePoster } from './PuzzlePoster';

/** Draws a poster with several photos, which the broker can move and zoom. */
export function MakePuzzle({ route: { key, params } }: ScreenProps<'MakePuzzle'>) {
  const { selectPic, ...sharing } = params;
  return (
    <SharePicturePage title="拼图分享" sharing={sharing} way="拼图分享" onDone={() => leaveSharing(key)}>
      {(code) => <PuzzlePoster sharing={sharing} photos={selectPic} code={code} />}
    </SharePicturePage>
  );
}
