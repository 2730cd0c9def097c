/*
 * Converts a stored cooperation into the form's shape and holds the rules that a split must meet.
 * Shares are kept as strings because they are typed text. The checks work on flat lists of ids and
 * of shares, each with the owner first, so he is held to the same rules as his cooperators.
 */
import { failureText } from '../../core/http/failures';
import { numberVerification } from '../../core/tool/checks';
import { sumOf } from '../../core/tool/numbers';
import type { StoredCooperation } from '../../domain/viewings/cooperation';
import type { Check } from '../../widgets/forms/checks';

export type Cooperator = {
  cooperatorId: string;
  cooperatorName: string;
  /** Tells him from others of his name until he is stored. It isn't sent. */
  cooperatorOrg?: string;
  /** His share in percent, as typed. */
  ration: string;
  /** Already stored, so that only his share can change. */
  disabled: boolean;
};

export type Shares = {
  orderPersonId: string;
  /** The owner's share in percent. The server spells it this way. */
  oriration: string;
  yorN: 'Y' | 'N';
  cooperatorList: Cooperator[];
};

/**
 * A list can hold this same object more than once, since the form copies an entry to change it.
 */
export const nobody: Cooperator = { cooperatorId: '', cooperatorName: '', ration: '', disabled: false };

/**
 * Stored cooperators come out disabled, which locks the person but not the share. A missing share
 * becomes an empty string rather than "null", and a missing list an empty one.
 */
export const sharesOf = (orderPersonId: string, stored: StoredCooperation | null): Shares =>
  stored
    ? {
        orderPersonId,
        oriration: String(stored.oriration ?? ''),
        yorN: stored.yorN,
        cooperatorList: (stored.orderCooperatorModelList ?? []).map(
          ({ cooperatorId, cooperatorName, ration }) => ({
            cooperatorId,
            cooperatorName,
            ration: String(ration ?? ''),
            disabled: true,
          }),
        ),
      }
    : { orderPersonId, oriration: '', yorN: 'Y', cooperatorList: [nobody] };

/**
 * With the owner included, the check for duplicates also catches an owner chosen as his own
 * cooperator.
 */
const idsIn = ({ orderPersonId, cooperatorList }: Shares) => [
  orderPersonId,
  ...cooperatorList.map(({ cooperatorId }) => cooperatorId),
];

export const rationsIn = ({ oriration, cooperatorList }: Shares) => [
  oriration,
  ...cooperatorList.map(({ ration }) => ration),
];

/**
 * The order matters: two blank cooperators would otherwise count as duplicates, and the sum means
 * something only once each share is valid. Shares of 50, 30 and 30 pass the first three checks and
 * fail the last, as they make 110.
 */
export const shareChecks: Check<Shares>[] = [
  ['cooperatorList', (_, shares) => idsIn(shares).some((id) => !id), '请选择合作人'],
  [
    'cooperatorList',
    (_, shares) => new Set(idsIn(shares)).size < idsIn(shares).length,
    '有重复人员，请重新选择合作人',
  ],
  ['cooperatorList', (_, shares) => rationsIn(shares).map(rationFault).find(Boolean)],
  ['cooperatorList', (_, shares) => sumOf(rationsIn(shares)) !== 100, '分佣比例总和需要等于100%'],
];

/**
 * Turns the exception of numberVerification into a text for the form. A valid share gives
 * undefined, which find(Boolean) skips.
 */
function rationFault(ration: string) {
  try {
    numberVerification(ration, '分佣比例');
  } catch (error) {
    return failureText(error);
  }
}
