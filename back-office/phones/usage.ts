/*
 * Records what the app reports about its use. A point is stored first and its id returned; a later
 * call uses that id to add attributes. The third call does both at once.
 */
import type { UsagePoint } from '../../app/domain/replies/phones.ts';
import type { Answers } from '../answers.ts';

type Recorded = UsagePoint & { id: string; attributes: object };

export const openUsage = () => ({ usage: [] as Recorded[] });

function record(usage: Recorded[], { productModule, functionalModule, event }: UsagePoint, attributes = {}) {
  // Counts from the length, so the first is "point-1". The list must only grow, or ids would
  // repeat.
  const id = `point-${usage.length + 1}`;
  usage.push({ id, productModule, functionalModule, event, attributes });
  return id;
}

export const usageAnswers: Answers = {
  'POST /security/appoint/buriedpoint/insertDataBuryingPoint': ({ office, body }) =>
    record(office.phones.usage, body),

  'POST /security/appoint/buriedpoint/insertDataBuryingDetailPoint'({ office, body }) {
    for (const { pointId, attributeKey, attributeValue } of body.buriedpointDetailFormList) {
      const point = office.phones.usage.find(({ id }) => id === pointId);
      // Details for an unknown id are skipped, and a repeated key replaces its earlier value.
      if (point) Object.assign(point.attributes, { [attributeKey]: attributeValue });
    }
  },

  'POST /security/appoint/buriedpoint/insertDataBuryingAllDetailPoint': ({ office, body }) =>
    record(office.phones.usage, body, { [body.attributeKey]: body.attributeValue }),
};
