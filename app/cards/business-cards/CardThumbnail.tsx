import { Miniature } from '../../business/posters/Miniature';
import type { WechatCardRecord } from '../../domain/wechatCard';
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
export const CardThumbnail = ({ design, card, code, width }: Props) => (
  <Miniature width={width} height={(design.height * width) / CARD_WIDTH} fullWidth={FULL_WIDTH}>
    <CardTemplate design={design} card={card} code={code} />
  </Miniature>
);
