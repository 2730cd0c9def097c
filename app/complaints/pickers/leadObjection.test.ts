/*
 * Pins down when a lead may be complained about: at exactly 72 hours it still may, a millisecond
 * later its age decides, whatever the tag.
 */
import type { PackageClueTag } from '../../domain/leads/packageLeads';
import { leadObjection } from './leadObjection';

const HOURS = 3_600_000;

it.each<[PackageClueTag | 'NEW_TAG', ago: number, RegExp | undefined]>([
  ['CONTACTED', 72 * HOURS, undefined],
  ['CONTACTED', 72 * HOURS + 1, /有效期/],
  ['NOT_CONTACT', 73 * HOURS, /有效期/],
  ['NOT_CONTACT', HOURS, /暂未联系/],
  ['NEW_TAG', HOURS, undefined],
])('checks a lead that is %s after %i ms', (tag, ago, objection) => {
  // No objection becomes an empty string, so one matcher serves both outcomes.
  const said = leadObjection({ tag: tag as PackageClueTag, allocateTime: HOURS }, HOURS + ago);
  expect(said ?? '').toMatch(objection ?? /^$/);
});
