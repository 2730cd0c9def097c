import { joined } from '../../core/tool/texts';

/** A fact for customers. The first fact is the name, without a label. */
export type Fact = { label: string; value: string };

/** Leaves out lines without a value. */
export const knownFacts = (lines: [label: string, value: string | false | null | undefined][]): Fact[] =>
  lines.flatMap(([label, value]) => (value ? [{ label, value }] : []));

type Place = { regionName?: string | null; businessAreaName?: string | null };

export const placeOf = ({ regionName, businessAreaName }: Place) =>
  joined([regionName, businessAreaName], '-');

/** As in "位置：南山区-科技园". */
export const textOf = ({ label, value }: Fact) => (label && label + '：') + value;
