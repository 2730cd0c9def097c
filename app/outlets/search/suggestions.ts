import { joined } from '../../core/tool/texts';
import type { OutletSearchRecord } from '../../domain/houses/outlets/outlets';

/** An outlet, a building or a brand that was found by its name. */
export type OutletSuggestion = {
  /** The id to open it by, or to narrow the list by. */
  value: string;
  label: string;
  /** Where it lies, beside the name. */
  desc: string;
  /** "WEBSITE" for an outlet and "BRAND" for a brand; all others are buildings. */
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

/** Only outlets have an id. They are known by the buildings that they lie in. */
const outletOf = (found: OutletSearchRecord) => ({
  value: found.id,
  label: found.gardenName?.slice(0, 10),
  desc: placeOf(found),
  type: 'WEBSITE',
});

/** What a search has found, for the list of outlets or to open one of them. */
export const suggestionsFrom = (records: readonly OutletSearchRecord[], onlyOutlets: boolean) =>
  records
    .map(onlyOutlets ? outletOf : suggestionOf)
    .flatMap((one): OutletSuggestion[] =>
      one.value ? [{ ...one, value: one.value, label: one.label ?? '' }] : [],
    )
    .slice(0, MOST);
