/*
 * Asks for a city and a name, stores the company and hands its id and name to the picker that
 * waits for them. The home city is loaded once the screen is open and fills the city only while
 * none is chosen. `send` and `findSaved` give the same pair of id and name, one from a new company
 * and the other from a stored one.
 */
import { useEffect, useEffectEvent } from 'react';

import { loadHomeCity } from '../../business/homeCity';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { cleanText } from '../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { spreadLabels } from '../../widgets/forms/rows/spreadLabels';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';

/**
 * `name` is sent as `rentalCompanyName`; the other two keep their names in the request.
 */
type Company = { cityId: string; cityName: string; name: string };
const nothing: Company = { cityId: '', cityName: '', name: '' };

const rows = spreadLabels<Company>([
  {
    label: '城市',
    title: '选择城市',
    kind: 'select',
    field: 'cityId',
    nameField: 'cityName',
    url: APIS.queryCitiesForCityCompany,
    onScreen: true,
    required: true,
  },
  {
    label: '包租公司',
    kind: 'text',
    field: 'name',
    maxLength: 20,
    clean: cleanText,
    required: true,
  },
]);

const checks: Check<Company>[] = [['name', isMissing, '请输入包租公司']];

const track = (result: '成功' | '取消') =>
  sendBuryingPointAndSave('房源', '普通房源操作', '新增包租公司', { 操作结果: result });

/** Enters a new rental company, which becomes the picker's answer. */
export function AddRentalCompany({ route: { params } }: ScreenProps<'AddRentalCompany'>) {
  // Unfinished input belongs to the form that opened this one. `??` moves on to the house's id
  // only if `record` is null or undefined.
  const company = useRecordForm<Company>({
    record: params.record ?? params.roomId ?? '',
    start: nothing,
    onLeave: () => track('取消'),
  });
  const { form, change, fill } = company;
  const answer = usePickerAnswer(params.event);

  // An effect event sees the current `fill` without being a dependency, so the effect below can
  // run on mount alone.
  const begin = useEffectEvent(async () => {
    const city = await loadHomeCity();
    // Looks at the city when the answer arrives, not when the request began. A city picked in the
    // meantime stays, because the empty object changes nothing.
    if (city) fill(({ cityId }) => (cityId ? {} : { cityId: city.id, cityName: city.name }));
  });
  // `void` drops the promise, since React accepts only a cleanup function or nothing from an
  // effect.
  useEffect(() => void begin(), []);

  const { submit, ...page } = useSave(company, {
    checks,
    async send({ cityId, cityName, name }, { signal }) {
      const body = {
        cityId,
        cityName,
        rentalCompanyName: name,
        roomId: params.roomId,
      };
      const id = await post(APIS.saveRentalCompanyForRoom, body, signal);
      // Without an id the picker would have nothing to take as its answer, so an empty reply
      // counts as a failure.
      if (!id) throw new Explained('新增失败，请稍后再试');
      return { id, name };
    },
    // The search takes a keyword, so its hits are compared with the whole name: 晴川包租二部 is no match
    // for 晴川包租. Without an equal name the result is undefined. The inner `company` is a search hit
    // and hides the form of the same name.
    async findSaved({ name }, signal) {
      const found = await get(APIS.queryRentalCompanyForRoomKiv, { keyword: name }, signal);
      const company = found?.find(({ rentalCompanyName }) => rentalCompanyName === name);
      return company && { id: company.rentalCompanyId, name };
    },
    doneText: '新增成功',
    onDone(added) {
      // Comes before the test for later edits, so a stored company is reported even when it
      // doesn't become the answer.
      track('成功');
      // If he has corrected it meanwhile, the next one may be the answer.
      if (added && !company.holdsMore()) return answer(added);
    },
  });

  return (
    <FormPage title="新增包租公司" {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSection>
        <FormRows rows={rows} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}
