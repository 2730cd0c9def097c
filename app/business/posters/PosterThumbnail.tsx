import { screen } from '../../core/native/metrics';
import { Miniature } from './Miniature';
import type { PosterContent } from './PosterContent';
import type { PosterDesign } from './posterDesigns';

type Props = { design: PosterDesign; content: PosterContent; width: number; mostHeight?: number };

/** A small preview of the poster, with the broker's own content. */
export const PosterThumbnail = ({ design: { Poster }, content, ...size }: Props) => (
  <Miniature {...size} fullWidth={screen.width}>
    <Poster content={content} />
  </Miniature>
);
