import { Miniature } from '../../business/posters/Miniature';
import type { WechatCardRecord } from '../../domain/wechatCard';
import { CardTemplate, FULL_WIDTH } from './CardTemplate';
import { CARD_WIDTH } from './cardTemplateData';
import type { CardDesign } from './designs/CardDesign';

type Props = {
  design: CardDesign;
  /** Nothing is asked of the broker before it has come. */
  card: WechatCardRecord | null | undefined;
  code: string | undefined;
  width: number;
};

/** The business card in small */
export const CardThumbnail = ({ design, card, code, width }: Props) => (
  <Miniature width={width} height={(design.height * width) / CARD_WIDTH} fullWidth={FULL_WIDTH}>
    <CardTemplate design={design} card={card ?? {}} code={code} isForCustomers={!card} />
  </Miniature>
);
