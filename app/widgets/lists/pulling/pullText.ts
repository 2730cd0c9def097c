import { formatDate } from '../../../core/time/dates';

const texts = { pulling: '下拉刷新', ready: '释放加载', refreshing: '加载中' };

/** The text above a pulled list, with the time of the last load on a second line. */
export const pullText = (state: keyof typeof texts, loadedAt?: number) =>
  texts[state] + (loadedAt ? '\n上次加载时间：' + formatDate(loadedAt, 'hh:mm') : '');
