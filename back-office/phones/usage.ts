import type { Answers } from '../answers.ts';

type UsagePoint = {
  id: string;
  productModule: string;
  functionalModule: string;
  event: string;
  attributes: object;
};
type Attribute = { pointId?: string; attributeKey: string; attributeValue: unknown };

export const openUsage = () => ({ usage: [] as UsagePoint[] });

function record(
  usage: UsagePoint[],
  { productModule, functionalModule, event }: UsagePoint,
  attributes = {},
) {
  const id = `point-${usage.length + 1}`;
  usage.push({ id, productModule, functionalModule, event, attributes });
  return id;
}

export const usageAnswers: Answers = {
  'POST /security/appoint/buriedpoint/insertDataBuryingPoint': ({ office, body }) =>
    record(office.phones.usage, body as UsagePoint),

  'POST /security/appoint/buriedpoint/insertDataBuryingDetailPoint'({ office, body }) {
    for (const { pointId, attributeKey, attributeValue } of body.buriedpointDetailFormList as Attribute[]) {
      const point = office.phones.usage.find(({ id }) => id === pointId);
      if (point) Object.assign(point.attributes, { [attributeKey]: attributeValue });
    }
  },

  'POST /security/appoint/buriedpoint/insertDataBuryingAllDetailPoint': ({ office, body }) =>
    record(office.phones.usage, body as UsagePoint, { [body.attributeKey]: body.attributeValue }),
};
