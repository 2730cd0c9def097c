import { screen } from '../../core/native/metrics';
import { Miniature } from './Miniature';
import type { PosterContent } from './PosterContent';
import type { PosterDesign } from './posterDesigns';

type Props = { design: PosterDesign; content: PosterContent; width: number };

/** A poster in small: the broker sees his own and no sample. */
export const PosterThumbnail = ({ design: { Poster }, content, width }: Props) => (
  <Miniature width={width} fullWidth={screen.width}>
    <Poster content={content} />
  </Miniature>
);
