import { useEffect } from 'react';

import { leases } from '../../business/houses/leases';
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { failureText } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { closeRoute, push, replaceRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { contactChanges, saveFormOf, withoutBlanks } from '../../domain/house-entry/saveForm';
import { MASK } from '../../domain/houses/roomStates';
import type { FormRow } from '../../widgets/forms/FormRow';
import type { Part } from '../../widgets/forms/saving/clashText';
import { useSave } from '../../widgets/forms/saving/useSave';
import { addressText } from '../addressText';
import { claimIn, type HouseEntryParams } from '../params';
import { contactChecks, lookFirst } from '../steps/checks';
import { askWhetherSaved, completeClaim } from './completeClaim';
import { findHouse } from './findHouse';
import { loadFound, type Opening } from './opening';
import { isDuplicate, refusals } from './refusals';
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

const contactsPart: Part<HouseForm> = {
  label: '联系人',
  fields: ['roomContactSaveForms'],
  said: ({ roomContactSaveForms }) =>
    roomContactSaveForms.map(({ name, major }) => name + (major ? '（主）' : '')),
};

type Options = {
  house: ReturnType<typeof useHouseForm>;
  rows: readonly FormRow<HouseForm>[];
  opening: Opening;
  params: HouseEntryParams;
  usage: HouseUsage;
  /** The new house is stored, and the broker has changed the form since. */
  onMade: (house: Opening) => void;
};

/** Saves the house and opens its detail. */
export function useHouseSubmit({ house, rows, opening, params, usage, onMade }: Options) {
  const { form, openedForm } = house;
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

  const claim = claimIn(params);

  function explain(error: unknown, isRepeated: boolean) {
    if (!isNew || !isRepeated || !isDuplicate(error)) return refusals.explain(error);
    const lost = openedForm.saving.lost();
    const isChanged = !!lost && openedForm.record.isOther(lost);
    void askWhetherSaved({ claim, isChanged }, failureText(error), openedForm.screen).then((isSaved) => {
      if (!isSaved) return;
      openedForm.end();
      tellOthers();
      if (claim) replaceRoute(openedForm.screen, 'AddHouse', params);
      else closeRoute(openedForm.screen);
    });
    return '';
  }

  const tellOthers = () => recordChanged.house(leaseTypeEnum, actualUseEnum);

  return useSave<HouseForm, string | null>(house, {
    checks: contactChecks,
    rows,
    otherParts: [contactsPart],
    async send(complete, { stored, signal }) {
      if (isNew) usage.sent(complete);
      const body = {
        ...saveFormOf(withoutBlanks(complete)),
        ...(!isNew && contactChanges(complete.roomContactSaveForms, stored.roomContactSaveForms)),
      };
      // Off the market now, or when the broker opened it. A second one who puts it back has to be refused.
      const isOff = entry.isInvalid || Number(stored.operationType) === 2;
      const act = isNew ? 'add' : isOff ? 'back' : 'edit';
      return post(path[act], body, signal).catch((error) => {
        usage.failed(failureText(error), isNew);
        throw error;
      });
    },
    ...refusals,
    explain,
    findSaved: isNew ? findHouse : undefined,
    async thenChanges(roomId, signal) {
      const { stored } = openedForm.record.now();
      const made = await loadFound(roomId, stored, signal);
      onMade({ ...made, entry: { ...made.entry, isExpander: true } });
      return { ...made.start, isCountStation: stored.isCountStation };
    },
    about: addressText,
    doneText: isNew ? '拓房提交成功!' : '拓房修改成功!',
    tellOthers,
    async onDone(roomId, saved) {
      usage.saved(saved, isNew);
      if (claim && (await completeClaim(claim, roomId || start.roomId, { about: addressText(saved) })))
        tellOthers();
    },
    closes(answer) {
      const roomId = answer || start.roomId;
      // Without an id a house that stays off the market was only corrected.
      const isShown = entry.isInvalid && (!!answer || house.latest().roomStatusEnum === leaseTypeEnum);
      // The detail below still shows the old house.
      if (params.key) closeRoute(params.key);
      if (roomId && (isNew || openedForm.saving.target.is === 'change' || isShown))
        push(leases[leaseTypeEnum].detail, { roomId, pageType: 'house' });
    },
  });
}
