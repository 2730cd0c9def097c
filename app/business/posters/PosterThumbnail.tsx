import { screen } from '../../core/native/metrics';
import { Miniature } from './Miniature';
import type { PosterContent } from './PosterContent';
import type { PosterDesign } from './posterDesigns';

type Props = { design: PosterDesign; content: PosterContent; width: number; mostHeight?: number };

/** A poster in small: the broker sees his own and no sample. */
export const PosterThumbnail = ({ design: { Poster }, content, ...size }: Props) => (
  <Miniature {...size} fullWidth={screen.width}>
    <Poster content={content} />
  </Miniature>
);
