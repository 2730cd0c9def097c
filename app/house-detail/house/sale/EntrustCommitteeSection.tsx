/*
 * Shows the owner's sale contract in the detail of a house and offers the actions on it.
 * useHouseCase supplies the contracts and the rights, allowsSaleAction picks the buttons, and
 * ContractBlock draws the result. A registered contract comes first; failing that, the layout
 * depends on whether the house can have one at all. Until the contracts needed for that choice are
 * there, a section tied to the pending query takes their place.
 */
import { type Here, useWork } from '../../../core/useWork';
import { allowsSaleAction, type SaleAction } from '../../../domain/contracts/saleContractRules';
import type { RoomEntrustRecord } from '../../../domain/contracts/saleContracts';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { hasCommittees, isPlatformHouse } from '../../../domain/houses/roomStates';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { ContractBlock } from './ContractBlock';
import { committeeFacts, entrustFacts } from './contractFacts';
import { openCommission, openEntrust } from './openContract';
import { useHouseCase } from '../useHouseCase';

/**
 * Other statuses have no text here, so a lookup gives undefined and no tag is drawn.
 */
const audits: Record<string, string> = { TO_AUDIT: '审核中', MODIFIED: '待修改' };

/**
 * A pending audit is shown to everybody. After that, colleagues see just whether the entrustment
 * is exclusive, while the broker who made it sees whether it must be changed: with any status but
 * PASS he reads 待修改.
 */
function entrustTag({ entrustStatusEnum: status, ...entrust }: RoomEntrustRecord, personId?: string) {
  if (status === 'TO_AUDIT') return audits.TO_AUDIT;
  if (entrust.operatorId !== personId) return entrust.exclusiveEntrust ? '独家' : undefined;
  return status === 'PASS' ? undefined : audits.MODIFIED;
}

/** The owner's contract for the sale: a registered one in Shenzhen, an entrustment elsewhere. */
export function EntrustCommitteeSection({ house }: { house: RoomRecord }) {
  // The hooks run before the early return below, as React needs the same hooks in the same order
  // on each render.
  const { houseCase, ...queries } = useHouseCase(house);
  const work = useWork();
  if (hasCommittees(house) && isPlatformHouse(house)) return null;

  // Among houses of the platform only homes used as offices have a tab for this section.
  const hasTab = !isPlatformHouse(house) || house.actualUseEnum === 'LIVINGBUILDING';
  const tab = hasTab ? '委卖/托' : undefined;

  const { entrust, committee } = houseCase;
  // A registered contract is shown instead of the entrustment, so it needn't wait for that.
  const needed = committee ? [] : [queries.committee, queries.entrust];
  // The committee is looked at first. Drawing a block before both answers are in could offer to
  // add a contract that already exists.
  const missing = needed.find(({ isLoading, status }) => isLoading || status);
  if (missing) {
    return (
      <DetailSection<unknown>
        tab={tab}
        title={hasCommittees(house) ? '委卖信息' : '委托信息'}
        query={missing}
      >
        {() => null}
      </DetailSection>
    );
  }

  // Gives false if the action isn't allowed, which ContractBlock skips. The press runs inside
  // work, whose here is passed on to openEntrust for its role check.
  const button = (label: string, action: SaleAction, open: (here: Here) => unknown) =>
    allowsSaleAction(action, houseCase) && { label, press: () => work(async (here) => open(here)) };
  const sign = () => openCommission(house, 'ADD');

  if (committee) {
    return (
      <ContractBlock
        tab={tab}
        title="委卖信息"
        buttons={[
          button('修改委卖信息', 'changeCommittee', () => openCommission(house, 'EDIT')),
          button('上传委卖信息', 'addCommittee', sign),
        ]}
        tag={audits[committee.saleCommitteeAuditTypeEnum]}
        facts={committeeFacts(committee)}
      />
    );
  }
  // The house can have a registered contract but has none yet. An entrustment is then shown for
  // reading, with the upload of the registered contract as its one possible action.
  if (hasCommittees(house)) {
    return entrust ? (
      <ContractBlock
        tab={tab}
        title="委托信息"
        buttons={[button('上传委卖', 'addCommittee', sign)]}
        facts={entrustFacts(entrust)}
      />
    ) : (
      <ContractBlock
        tab={tab}
        title="委卖信息"
        empty="暂无委卖信息"
        add={button('+添加委卖信息', 'addCommittee', sign)}
      />
    );
  }

  // Here entrustments are the only kind of contract. The edit form is told whether the present one
  // is exclusive; replacing it opens an empty-handed ADD with isSole set.
  return (
    <ContractBlock
      tab={tab}
      title="委托信息"
      buttons={[
        button('修改委托信息', 'editEntrust', (here) =>
          openEntrust(house, { pageType: 'EDIT', isSole: !!entrust?.exclusiveEntrust }, here),
        ),
        button('上传独家委托', 'replaceEntrust', (here) =>
          openEntrust(house, { pageType: 'ADD', isSole: true }, here),
        ),
      ]}
      tag={entrust ? entrustTag(entrust, houseCase.personId) : undefined}
      facts={entrust ? entrustFacts(entrust) : undefined}
      empty="暂无委托信息"
      add={button('+添加委托信息', 'addEntrust', (here) => openEntrust(house, { pageType: 'ADD' }, here))}
    />
  );
}
