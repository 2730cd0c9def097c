/*
 * Draws a card at its full width and has it shown at the small `width`. The template gets no
 * width, so it falls back to `FULL_WIDTH`, the same value that `Miniature` is given.
 */
import { Miniature } from '../../business/posters/Miniature';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { NextFrame } from '../../widgets/details/NextFrame';
import { CardTemplate, FULL_WIDTH } from './CardTemplate';
import { CARD_WIDTH } from './cardTemplateData';
import type { CardDesign } from './designs/CardDesign';

type Props = {
  design: CardDesign;
  card: WechatCardRecord;
  code: string | undefined;
  width: number;
};

export function CardThumbnail({ design, card, code, width }: Props) {
  // Keeps the design's proportions. It is known before the card is drawn, so `NextFrame` can be
  // given the same height as the miniature.
  const height = (design.height * width) / CARD_WIDTH;
  // Drawn one after the other, because eleven cards at once would block the screen.
  return (
    <NextFrame height={height}>
      <Miniature width={width} height={height} fullWidth={FULL_WIDTH}>
        <CardTemplate design={design} card={card} code={code} />
      </Miniature>
    </NextFrame>
  );
}
