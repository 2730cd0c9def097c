/*
 * Builds the list of teams once, when the module loads: two crews times four groups make eight
 * teams in each of the three districts, and one team of a support centre follows.
 */
import { inventedName } from '../names.ts';

const districts = [
  { id: '21', name: '东区战区', crews: ['启明', '云杉'] },
  { id: '22', name: '西区战区', crews: ['远帆', '星河'] },
  { id: '24', name: '南区战区', crews: ['长风', '青禾'] },
];
const groups = ['一组', '二组', '三组', '四组'];

export const cityCompanyLongNumber = '0001';

/**
 * The district is read from the first two characters of orgId: '213' gives the parent '21' and the
 * long number '0001.21.213'.
 */
const openTeam = (orgId: string, orgName: string, parentOrgName: string, leader: string) => ({
  orgId,
  orgName,
  parentOrgId: orgId.slice(0, 2),
  parentOrgName,
  /** Begins with the long numbers of the units above. */
  orgLongNumber: [cityCompanyLongNumber, orgId.slice(0, 2), orgId].join('.'),
  leader,
});

/** The teams of the house, each under its district. */
export const teams = [
  ...districts.flatMap(({ id, name, crews }, district) =>
    crews
      .flatMap((crew) => groups.map((group) => crew + group))
      .map((team, index) => openTeam(id + (index + 1), team, name, inventedName(100 + district * 8 + index))),
  ),
  openTeam('231', '影像中心', '支持中心', inventedName(130)),
];
