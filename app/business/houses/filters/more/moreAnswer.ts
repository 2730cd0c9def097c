import { withoutEmpty } from '../../../../core/tool/emptiness';
import type { FilterValues } from '../../../../widgets/filters/more/sectionRules';

const ROLES = ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_COMMITTEE_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM'];

/** What the page hands back: the choices that hold, in the fields that the lists ask the server with. */
export function moreAnswer(values: FilterValues): FilterValues {
  const answer: FilterValues = withoutEmpty(values);
  // Left over from an earlier answer or from a quick chip.
  delete answer.HAVE_ENTRUST;
  delete answer.roomRolesEnums;

  if (answer.entrustQueryEnum === 'HAVE_ENTRUST') answer.HAVE_ENTRUST = true;
  if (answer.shopTypeEnum === 'transferShop') {
    delete answer.shopTypeEnum;
    answer.transferShop = true;
  }
  const roles = Object.keys(answer).filter((field) => ROLES.includes(field));
  if (roles.length) answer.roomRolesEnums = roles;
  return answer;
}
