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

/** The business card in small */
export function CardThumbnail({ design, card, code, width }: Props) {
  const height = (design.height * width) / CARD_WIDTH;
  // Eleven of them at once would keep the broker waiting.
  return (
    <NextFrame height={height}>
      <Miniature width={width} height={height} fullWidth={FULL_WIDTH}>
        <CardTemplate design={design} card={card} code={code} />
      </Miniature>
    </NextFrame>
  );
}
