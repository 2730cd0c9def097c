import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { leases } from '../../business/houses/leases';
import { emit, emitNamed } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { failureText, Refused } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { orLater } from '../../core/http/thenTell';
import { closeRoute, push, replaceRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { contactChanges, saveFormOf, withoutBlanks } from '../../domain/house-entry/saveForm';
import { MASK } from '../../domain/houses/roomStates';
import type { Check } from '../../widgets/forms/checks';
import type { Draft } from '../../widgets/forms/drafts/useDraft';
import { allowLeaving } from '../../widgets/forms/leaving/leaving';
import { useSubmit } from '../../widgets/forms/useSubmit';
import { claimIn, type HouseEntryParams } from '../params';
import { contactChecks } from '../steps/checks';
import { askWhetherSaved, completeClaim, keepSavedClaim } from './completeClaim';
import { explainSave } from './explainSave';
import { loadNewest, type Opening } from './opening';
import type { useHouseForm } from './useHouseForm';
import type { HouseUsage } from './useHouseUsage';

const paths = {
  RENT: {
    add: APIS.saveRoom,
    edit: APIS.editRoomForExpand,
    /** For a house that was off the market. */
    back: APIS.editRoomForInformation,
  },
  SALE: {
    add: APIS.saveSaleRoom,
    edit: APIS.editSaleRoom,
    back: APIS.editSaleRoomForInformation,
  },
} as const;

const lookFirst = '请在房源详情查看房号后再提交';
const checks: readonly Check<HouseForm>[] = [
  ...contactChecks,
  ['roomNumber', (number) => number === MASK, lookFirst],
];

/** The house is off the market, or was when this broker put it back. */
const isBack = ({ entry }: Opening, stored: HouseForm, { invalidRoomEdit }: HouseForm) =>
  Number(stored.operationType) === 2 || (entry.isInvalid && invalidRoomEdit);

/** The server has a house at this address, or reserves the address for another broker. */
const isDuplicate = (error: unknown) => error instanceof Refused && ['G1020', 'G2010'].includes(error.status);

type Options = {
  house: Pick<ReturnType<typeof useHouseForm>, 'form' | 'renew' | 'stored'>;
  opening: Opening;
  params: HouseEntryParams;
  /** The broker began a new house and went on with the stored one at the same address. */
  isContinued: boolean;
  usage: HouseUsage;
  draft: Draft;
};

/** Saves the house and opens its detail. */
export function useHouseSubmit({ house, opening, params, isContinued, usage, draft }: Options) {
  const { form, renew, stored } = house;
  const { entry, start } = opening;
  const { leaseTypeEnum, actualUseEnum } = form;
  const isNew = entry.pageType === 'add';
  const path = paths[leaseTypeEnum];

  // While a house is off the market the broker may type the number himself. Otherwise he must have uncovered
  // it.
  const hasToLook = start.roomNumber === MASK && !entry.isInvalid;
  useEffect(() => {
    // Warns before the broker has filled in the whole form.
    if (hasToLook) globalToast.show(lookFirst);
  }, [hasToLook]);

  const { key } = useRoute();
  const claim = claimIn(params);
  function explain(error: unknown, screen: string, isRepeated: boolean) {
    if (!isNew || !isRepeated || !isDuplicate(error)) return explainSave(error, screen);
    void askWhetherSaved(claim, failureText(error), key).then((isSaved) => {
      if (!isSaved) return;
      allowLeaving(key);
      draft.remove();
      tellOthers();
      if (claim) replaceRoute(key, 'AddHouse', params);
      else closeRoute(key);
    });
    return '';
  }

  function tellOthers() {
    const use = actualUseEnum ?? undefined;
    // Without `key` a detail below this form reloads first and then tells the lists.
    if (isNew || isContinued || params.key) emit('refreshHouseList', use);
    if (isNew) emit('OrderTake');
    // A claimed house stays in the list of claims until the claim is completed.
    if (params.eventName && !claim) emitNamed(params.eventName, use);
  }

  return useSubmit<HouseForm, string | null>({
    form,
    checks,
    draft,
    renew: isNew ? undefined : async (_, signal) => renew(await loadNewest(opening, signal)),
    async send(complete, signal) {
      if (isNew) usage.sent(complete);
      const body = {
        ...saveFormOf(withoutBlanks(complete)),
        ...(!isNew && contactChanges(complete.roomContactSaveForms, stored().roomContactSaveForms)),
      };
      const keepClaim = (roomId: string | null) => claim && keepSavedClaim(claim, roomId ?? '');
      try {
        const act = isNew ? 'add' : isBack(opening, stored(), complete) ? 'back' : 'edit';
        return await orLater(post(path[act], body, signal), signal, keepClaim);
      } catch (error) {
        usage.failed(failureText(error), isNew);
        throw error;
      }
    },
    explain,
    doneText: isNew ? '拓房提交成功!' : '拓房修改成功!',
    tellOthers,
    async onDone(roomId) {
      usage.saved(form, isNew);
      if (claim && (await completeClaim(claim, roomId || start.roomId))) tellOthers();
    },
    closes(roomId) {
      // The detail below still shows the old house.
      if (params.key) closeRoute(params.key);
      if (roomId && (isNew || entry.isInvalid))
        push(leases[leaseTypeEnum].detail, { roomId, pageType: 'house' });
    },
  });
}
