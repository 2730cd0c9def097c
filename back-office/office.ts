import type { Answer } from './answers.ts';
import type { Area } from './area.ts';
import { areas } from './areas.ts';
import { joined } from './tables/joined.ts';

type Areas = typeof areas;
type Books<Of> = Of extends Area<(office: never) => infer Own> ? Own : never;

/** The records of every area. */
export type Office = { [Name in keyof Areas]: Books<Areas[Name]> };

const all: Record<string, Area<(office: never) => object>> = areas;

export function openOffice() {
  const office: Record<string, object> = {};
  for (const [name, { open }] of Object.entries(all)) office[name] = open?.(office as never) ?? {};
  return office as Office;
}

const every = Object.values(all);

/** The types of query and body are known only where each answer is written, so here they are gone. */
export const answers = joined(...every.map((area) => area.answers ?? {})) as Record<string, Answer>;
export const acts = joined(...every.map((area) => area.acts ?? {}));
export const sights = joined(...every.map((area) => area.sights ?? {}));
