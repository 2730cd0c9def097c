/*
 * Checks against the practice office that the choices under 更多 have an effect. `choicesOf` unrolls
 * the form of a list into single filters, and each goes through `houseQuery` to the list's own
 * path, so a wrong field name or value shows up as a count that doesn't shrink.
 */
import { httpSetup } from '../../core/http/client';
import { get } from '../../core/http/request';
import { flatChoices } from '../../domain/filters/FilterForm';
import { setConfigParams } from '../../start-up/environment';
import { practiceOffice } from '../../testing/practiceOffice';
import { kindOf, type ListedHouses } from './houseKinds';
import { houseQuery, noFilter } from './houseQuery';
import { moreForm } from './moreForm';

const choicesOf = (list: ListedHouses) =>
  moreForm(list).flatMap((section) => {
    if (section.type === 'range')
      return section.fields.map((field) => ({ name: `${section.title} ${field}`, more: { [field]: '2' } }));
    if (section.type !== 'select') return [];
    // A section with one field stores the chosen value there. Otherwise the value is itself the
    // name of a field, which is set to true.
    return flatChoices(section.dataSource).map(({ value, label }) => ({
      name: `${section.title} ${label}`,
      more: typeof section.fields === 'string' ? { [section.fields]: value } : { [String(value)]: true },
    }));
  });

beforeAll(async () => {
  const office = practiceOffice();
  setConfigParams();
  httpSetup.initInterceptors();
  httpSetup.setup({ managerSid: await office.sessionOf('13800000001'), imeiCode: 'TEST' });
});

/**
 * Two leases, three uses and two page types make twelve lists.
 */
const lists = (['RENT', 'SALE'] as const).flatMap((lease) =>
  (['BUILDING', 'SHOP', 'FACTORY'] as const).flatMap((use) =>
    (['HOUSE', 'noHouse'] as const).map((pageType) => ({ lease, use, pageType })),
  ),
);

it.each(lists)('narrows $lease $use $pageType by every choice under 更多', async (list) => {
  const count = async (more = {}) =>
    (await get(kindOf(list).path, houseQuery(list, { ...noFilter, more }))).recordCount;
  const all = await count();
  const idle = [];
  for (const { name, more } of choicesOf(list)) {
    const found = await count(more);
    // A choice must leave some houses, but fewer than all. Failures are collected, so one run
    // names them all.
    if (!found || found >= all) idle.push(`${name}: ${found} of ${all}`);
  }
  expect(idle).toEqual([]);
});
