const groups = ['一组', '二组', '三组', '四组'];
const inGroups = (...crews: string[]) => crews.flatMap((crew) => groups.map((group) => crew + group));

/** Units of the company, and the teams in each. */
const plan = [
  { id: '21', name: '东区战区', teams: inGroups('启明', '云杉') },
  { id: '22', name: '西区战区', teams: inGroups('远帆', '星河') },
  { id: '24', name: '南区战区', teams: inGroups('长风', '青禾') },
  // Not in the order of their numbers: the app has to sort them.
  { id: '25', name: '北区战区', teams: ['第十二组', '第二组', '第一组'] },
  { id: '23', name: '支持中心', teams: ['影像中心', '筹备组'] },
];

export const cityCompanyLongNumber = '0001';

/** A long number begins with those of all units above, so it tells who belongs where. */
export const teams = plan.flatMap(({ id, name, teams: names }) =>
  names.map((orgName, index) => ({
    orgId: id + (index + 1),
    orgName,
    parentOrgId: id,
    parentOrgName: name,
    orgLongNumber: [cityCompanyLongNumber, id, id + (index + 1)].join('.'),
  })),
);

/** The company with its units and teams. */
export const tree = {
  id: '1',
  name: 'Velmora深圳公司',
  longNumber: cityCompanyLongNumber,
  children: plan.map(({ id, name }) => ({
    id,
    name,
    longNumber: `${cityCompanyLongNumber}.${id}`,
    children: teams
      .filter(({ parentOrgId }) => parentOrgId === id)
      .map((team) => ({ id: team.orgId, name: team.orgName, longNumber: team.orgLongNumber })),
  })),
};
