/*
 * Gives each category its look and joins the categories to the server's summaries by position. The
 * key order of `notifyCategories` therefore matters: moving a key would put a summary under the
 * wrong name. A category beyond the end of the summaries keeps just its type and name.
 */
import type { IconName } from '../../../core/theme/iconGlyphs';
import {
  type MessageCategory,
  notifyCategories,
  type NotifyPageType,
  type NotifySummary,
} from '../../../domain/workbench/notifications';

/**
 * The `Record` type makes a new category fail to compile until it has a look here.
 */
export const categoryLooks: Record<NotifyPageType, { icon: IconName; tint: string }> = {
  ROLE: { icon: 'jiaose', tint: '#5B8CF7' },
  CLUE: { icon: 'func_xiansuo', tint: '#F7A93B' },
  ORDER: { icon: 'func_kehu', tint: '#3DB98F' },
  ROOM: { icon: 'func_fangyuan', tint: '#376DEA' },
  APPOINT: { icon: 'xiangji', tint: '#7B61D9' },
  TRADE: { icon: 'func_xiansuo', tint: '#F7A93B' },
  ENTRUST: { icon: 'shangchuanweituo', tint: '#35A5E5' },
  ROOM_NOTE: { icon: 'kanfangbijidongtai', tint: '#3DB98F' },
  COMPLAINT: { icon: 'tousu', tint: '#FB6041' },
  OTHER: { icon: 'qitadongtai', tint: '#8A94A6' },
};

/** The server sends its summaries in the order of the categories, and may leave out the last ones. */
export const categoriesWith = (summaries: readonly NotifySummary[]): MessageCategory[] =>
  (Object.keys(notifyCategories) as NotifyPageType[]).map((type, index) => ({
    type,
    name: notifyCategories[type],
    ...summaries[index],
  }));
