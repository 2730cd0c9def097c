/*
 * Sends usage points for the customer list. `trackFilter` picks the event by the filter that
 * changed, and for the panel "更多" it has `moreAttributes` translate the stored values into the
 * titles and labels that the broker sees. Everything goes out through `trackEvent`, which fixes
 * the page and types the events.
 */
import { sendBuryingPointAndSave } from '../../core/usage';
import type { EventOf } from '../../core/usagePoints';
import { type FilterForm, flatChoices } from '../../domain/filters/FilterForm';
import { type FilterValues, rangeOf, withFollowUps } from '../../widgets/filters/more/sectionRules';
import type { CustomerFilter } from './customerQuery';

export const trackEvent = (
  event: EventOf<'CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER'>,
  attributes: Record<string, unknown>,
) => sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER', event, attributes);

/**
 * Holds only the filters that `trackFilter` doesn't treat by name. A new key in `CustomerFilter`
 * needs an entry here or a branch of its own.
 */
const tabs = { position: '位置', price: '价格', area: '面积' };

/** `label` is what the changed tab of the filter bar now says. */
export function trackFilter(
  name: keyof CustomerFilter,
  label: string,
  { more }: CustomerFilter,
  form: FilterForm,
) {
  // Sorting is checked first because an empty label still means something there, namely the
  // default order. For the other filters an empty label ends the matter without a point.
  if (name === 'orderSortEnum') trackEvent('CHANGE_SORT', { 选择的排序方式: label || '默认排序' });
  else if (!label) return;
  else if (name === 'demandTypes') trackEvent('FAST_FILTER', { 筛选项: label });
  else if (name === 'more') trackEvent('FILTER', moreAttributes(more, form));
  else trackEvent('FILTER', { [tabs[name]]: label });
}

/**
 * Fields of the panel "更多" that are left out of the usage points.
 */
const UNRECORDED = ['intoLineTypeEnum'];

export function moreAttributes(more: FilterValues, form: FilterForm) {
  // Follow-up sections depend on what is chosen, so they are worked out from `more` before the
  // values are read. A section may yield two entries, one or none, hence `flatMap`.
  const entries = withFollowUps(form, more).flatMap((section): [string, string | undefined][] => {
    if (section.type === 'daterange') {
      const [start, end] = rangeOf(section, more);
      return [
        [`${section.title}-开始`, start],
        [`${section.title}-结束`, end],
      ];
    }
    if (section.type !== 'select' || UNRECORDED.includes(String(section.fields))) return [];
    // The stored value is looked up among the flattened choices to get its label. Where nothing is
    // held or no choice matches, the label is undefined.
    const held = more[String(section.fields)];
    return [[section.title, flatChoices(section.dataSource).find(({ value }) => value === held)?.label]];
  });
  // Drops entries without a value, so a range with only a start leaves just its 开始 entry.
  return Object.fromEntries(entries.filter(([, value]) => value));
}
