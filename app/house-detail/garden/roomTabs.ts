import { sumOf } from '../../core/tool/numbers';
import type { RoomGroup } from '../../domain/houses/buildings/gardenRecords';

/** `counted` is the field or name under which the server counts the rooms of the tab. */
type RoomTab = {
  name: string;
  counted: string;
  filter: { minCoveredArea?: number; maxCoveredArea?: number; roomTypeEnum?: string };
};

const band = (name: string, minCoveredArea?: number, maxCoveredArea?: number, label = name): RoomTab => ({
  name: label + '㎡',
  counted: name,
  filter: { minCoveredArea, maxCoveredArea },
});

const ALL = 'totalAmount';
const everything: RoomTab = { name: '全部房源', counted: ALL, filter: {} };

const areaBands = [
  band('<100', undefined, 100),
  band('100-200', 100, 200),
  band('200-300', 200, 300),
  band('300-500', 300, 500),
  band('500-1000', 500, 1000),
  band('>1000', 1000, undefined, '1000'),
];

export const gardenTabs = [everything, ...areaBands];

export const centreTabs: RoomTab[] = [
  everything,
  { name: '开放工位', counted: 'openAmount', filter: { roomTypeEnum: 'OPEN_LOCATION' } },
  { name: '独立办公室', counted: 'officeAmount', filter: { roomTypeEnum: 'PRIVATE_OFFICE' } },
];

/** The sizes by which the server is to count the houses. */
export const bandQuery = ({ gardenId }: RoomGroup) => ({
  gardenId,
  roomKivCountForCoveredAreaQueryForms: areaBands.map(({ counted, filter }) => ({
    minCoveredArea: filter.minCoveredArea,
    maxCoveredArea: filter.maxCoveredArea,
    partName: counted,
  })),
});

/** The counts by `counted`. The server leaves out sizes without houses. */
export function countsByBand(parts: readonly { partName: string; amount: number }[]) {
  const none = Object.fromEntries(areaBands.map(({ counted }) => [counted, 0]));
  const counts = Object.fromEntries(parts.map(({ partName, amount }) => [partName, amount]));
  return { ...none, ...counts, [ALL]: sumOf(parts.map(({ amount }) => amount)) };
}

/** Has no number until the counts are loaded. */
export const labelOf = ({ name, counted }: RoomTab, counts?: Record<string, number | undefined> | null) =>
  counts ? `${name}(${counts[counted] ?? 0})` : name;
