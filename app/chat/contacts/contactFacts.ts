import { readDate } from '../../core/time/dates';
import type { CardKind } from '../../domain/chats/chats';
import type { AgentUserLink, OldMessageRecord } from '../../domain/chats/contacts';
import { labelIn, orderIMSourceList, orderSourceList, setChannelEnum, setEnum } from './sources';

/** The house that the chat began with. What can't be read counts as absent. */
function houseIn(content: string | null | undefined): { houseType?: CardKind; houseId?: string } {
  try {
    return JSON.parse(content || 'null') ?? {};
  } catch {
    return {};
  }
}

/** What is known of how the chat began. */
function beginningOf(old: OldMessageRecord | null) {
  if (!old) return {};
  const { houseType, houseId } = houseIn(old.content);
  return {
    callTime: readDate(old.sessionTime ?? '')?.getTime(),
    callTimeDesc: old.sessionTime ?? undefined,
    gardenLeaseTypeEnum: houseType,
    ...(houseId && { roomId: houseId }),
  };
}

/** What the customer form is told of somebody who writes in the phone's own chat. */
export function contactFacts(link: AgentUserLink | undefined, old: OldMessageRecord | null) {
  const { channelEnum, channel, sourceEnum } = link ?? {};
  const isOwn = channelEnum === 'MARKETING';
  return {
    customerTypeEnum: isOwn ? ('ONESELF' as const) : ('PLATFORM' as const),
    customerTypeEnumDesc: isOwn ? '自拓客' : '平台客',
    orderChannelEnum: setChannelEnum(channelEnum),
    orderChannelEnumDesc: channel,
    orderSourceEnum: setEnum(sourceEnum),
    orderSourceEnumDesc: labelIn(orderIMSourceList, sourceEnum),
    ...beginningOf(old),
  };
}

/** The same for the web page of chats, which knows the channel itself. */
export function webContactFacts(old: OldMessageRecord | null) {
  const orderSourceEnum = setEnum(old?.source);
  return {
    orderSourceEnum,
    orderSourceEnumDesc: old ? labelIn(orderSourceList, orderSourceEnum) : '',
    ...(!old && { orderChannelEnumDesc: '' }),
    ...beginningOf(old),
  };
}
