import { joined } from '../../core/tool/texts';

/** A line about something that is shared. The first one names it and has no label. */
export type Fact = { label: string; value: string };

/** The lines that have something to say. */
export const told = (lines: [label: string, value: string | false | null | undefined][]): Fact[] =>
  lines.flatMap(([label, value]) => (value ? [{ label, value }] : []));

type Place = { regionName?: string | null; businessAreaName?: string | null };

export const placeOf = ({ regionName, businessAreaName }: Place) =>
  joined([regionName, businessAreaName], '-');

/** "位置：南山区-科技园" */
export const textOf = ({ label, value }: Fact) => (label && label + '：') + value;
