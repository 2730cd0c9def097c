import { readDate } from '../../core/time/dates';
import { textId } from '../../core/tool/textId';
import type { CardKind } from '../../domain/chats/chats';
import type { AgentUserLink, OldMessageRecord } from '../../domain/chats/contacts';
import { labelIn, orderIMSourceList, orderSourceList, setChannelEnum, setEnum } from './sources';

/** The house that the chat began with. Unreadable content counts as none. */
function houseIn(content: string | null | undefined): { houseType?: CardKind; houseId?: string } {
  try {
    return JSON.parse(content || 'null', textId) ?? {};
  } catch {
    return {};
  }
}

/** When the chat began, and with which house. */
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

/** What the customer form needs to know about the contact of a chat in the app. */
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

/** The same for a chat on the web page, which knows the channel itself. */
export function webContactFacts(old: OldMessageRecord | null) {
  const orderSourceEnum = setEnum(old?.source);
  return {
    orderSourceEnum,
    orderSourceEnumDesc: old ? labelIn(orderSourceList, orderSourceEnum) : '',
    ...(!old && { orderChannelEnumDesc: '' }),
    ...beginningOf(old),
  };
}
