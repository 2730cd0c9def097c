import { useQuery } from '@tanstack/react-query';

import type { OfficePart } from '../../../business/posters/drawing';
import { loadOr } from '../../../core/storage/storage';
import type { WechatCardRecord } from '../../../domain/persons/wechatCard';
import { useBusinessCard } from '../../useBusinessCard';

/**
 * The code of the broker's shop, empty if he has none. Until the card is loaded, the one stored on the phone
 * decides.
 */
export function useOwnCode() {
  const { person, card, code, codePart } = useBusinessCard();
  const { data: kept } = useQuery({
    queryKey: ['kept card'],
    queryFn: () => loadOr<WechatCardRecord | null>('wechatCard', null),
  });
  const known = card.record ?? kept;
  const cardPart: OfficePart = {
    isLoading: card.isLoading,
    hasFailed: !known && !card.isLoading,
    retry: card.retry,
  };
  return {
    broker: { wechatCard: known ?? {}, personInfo: person },
    code: known?.bindingNumber ? code : card.isLoading ? undefined : '',
    part: known?.bindingNumber ? codePart : cardPart,
  };
}
