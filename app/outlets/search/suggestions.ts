import { joined } from '../../core/tool/texts';
import type { OutletSearchRecord } from '../../domain/houses/outlets/outlets';

/** An outlet, a building or a brand. */
export type OutletSuggestion = {
  /** The id by which an outlet is opened or the list is limited. */
  value: string;
  label: string;
  /** The place, shown beside the name. */
  desc: string;
  /** "WEBSITE" for an outlet, "BRAND" for a brand, anything else for a building. */
  type?: string | null;
};

const MOST = 20;

const placeOf = ({ regionName, businessAreaName }: OutletSearchRecord) =>
  joined([regionName?.slice(0, 8), businessAreaName?.slice(0, 8)], '-');

function suggestionOf(found: OutletSearchRecord) {
  const type = found.websiteSearchTypeEnum;
  if (type === 'WEBSITE') return { value: found.id, label: found.name, desc: '', type };
  if (type === 'BRAND') return { value: found.brandId, label: found.brandName, desc: '', type };
  return { value: found.gardenId, label: found.gardenName, desc: placeOf(found), type };
}

/** Only outlets have an `id`. They are shown by the name of their building. */
const outletOf = (found: OutletSearchRecord) => ({
  value: found.id,
  label: found.gardenName?.slice(0, 10),
  desc: placeOf(found),
  type: 'WEBSITE',
});

/** `onlyOutlets` leaves out buildings and brands. */
export const suggestionsFrom = (records: readonly OutletSearchRecord[], onlyOutlets: boolean) =>
  records
    .map(onlyOutlets ? outletOf : suggestionOf)
    .flatMap((one): OutletSuggestion[] =>
      one.value ? [{ ...one, value: one.value, label: one.label ?? '' }] : [],
    )
    .slice(0, MOST);
