import { allowed, type Asker, needRight, Refusal } from '../answers.ts';

/** Refuses everybody but the one broker to whom the lead, package or visitor belongs. */
function own<Thing extends { ownerId: string }>({ person }: Asker, thing: Thing | undefined, gone: string) {
  if (!thing) throw new Refusal('E0001', gone);
  return allowed(thing.ownerId === person.id, thing);
}

export const ownLead = (ask: Asker, id: unknown) =>
  own(
    ask,
    ask.office.leads.own.find(({ clueId }) => clueId === String(id)),
    '该线索已处理，请勿重复提交',
  );

export const ownVisitor = (ask: Asker, id: unknown) =>
  own(
    ask,
    ask.office.leads.visitors.find(({ visitorId }) => visitorId === String(id)),
    '访客不存在',
  );

export const packagesOf = ({ office, person }: Asker) =>
  office.leads.packages.filter(({ ownerId }) => ownerId === person.id);

export const ownPackage = (ask: Asker, id: unknown) =>
  own(
    ask,
    ask.office.leads.packages.find(({ orderPackageRelationId }) => orderPackageRelationId === id),
    '套餐不存在',
  );

/** Finds the lead in any of the broker's packages. */
export function boughtLead(ask: Asker, id: unknown) {
  const isIn = ({ leads }: { leads: { id: string }[] }) => leads.some((lead) => lead.id === String(id));
  const { leads } = own(ask, ask.office.leads.packages.find(isIn), '线索不存在');
  return leads.find((lead) => lead.id === String(id))!;
}

/** A lead of the pool, for everybody who works with customers. */
export function poolLead({ office, person }: Asker, id: unknown) {
  needRight(person, 'KIV_ORDER_SELECT');
  const lead = office.leads.pool.find((each) => each.id === String(id));
  if (!lead) throw new Refusal('E0001', '该线索已被其他经纪人转私');
  return lead;
}

/** A lead of the pool, for a broker who makes a customer of it. */
export function poolLeadToTake(ask: Asker, id: unknown) {
  needRight(ask.person, 'KIV_SHARE_CLUE_TRANSFER');
  return poolLead(ask, id);
}
