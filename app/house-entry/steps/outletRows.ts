/*
 * Lets the broker choose a brand and then an outlet for a house owned as SHAEWDOFFICE. The choices
 * build on each other: the brand needs a rental company and the outlet needs a brand, and a toast
 * names what has to be chosen first. Both load their options through wait before a picker opens,
 * and write the id together with the name.
 */
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { openPicker } from '../../core/navigation/openPicker';
import { globalToast } from '../../core/toast';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Change, FormRow } from '../../widgets/forms/FormRow';
import { pickOption } from '../../widgets/pickers/pickOption';
import type { RowsCase } from './RowsCase';
import { isOwnedBy } from './uses';

const isShared = isOwnedBy('SHAEWDOFFICE');

/**
 * The lock comes from the caller and applies to both rows alike.
 */
export const outletRows = (
  { wait }: Pick<RowsCase, 'wait'>,
  locked: (form: HouseForm) => boolean,
): FormRow<HouseForm>[] => [
  {
    label: '品牌名称',
    kind: 'pick',
    field: 'brandId',
    nameField: 'brandName',
    shown: isShared,
    required: true,
    locked,
    open: (form, change) => openBrands(wait, form, change),
  },
  {
    label: '网点名称',
    kind: 'pick',
    field: 'websiteId',
    nameField: 'websiteName',
    shown: isShared,
    required: true,
    locked,
    open: (form, change) => openOutlets(wait, form, change),
  },
];

type Wait = RowsCase['wait'];

/**
 * Without a company there is nothing to query by, so no request is sent. An answer without items
 * is treated as an empty list and ends in a toast instead of an empty picker.
 */
function openBrands(wait: Wait, { rentalCompanyId, brandId }: HouseForm, change: Change<HouseForm>) {
  if (!rentalCompanyId) return globalToast.show('请先选择包租公司');
  void wait(
    () => get(APIS.selectBrandWithPage, { companyId: rentalCompanyId }),
    async (found) => {
      const options = (found?.items ?? []).map(({ id, brandName }) => ({ id, name: brandName }));
      if (!options.length) return globalToast.show('该包租公司暂无品牌，请联系楼盘字典部~');
      const brand = await pickOption({ title: '品牌名称', options, selected: brandId });
      // The form keeps the id as a string. If the picker yields nothing, the brand chosen before
      // stays.
      if (brand) change({ brandId: String(brand.id), brandName: brand.name });
    },
  );
}

/**
 * The brand is only a precondition here; the request itself goes by the rental company.
 */
function openOutlets(
  wait: Wait,
  { rentalCompanyId, brandId, websiteId }: HouseForm,
  change: Change<HouseForm>,
) {
  if (!brandId) return globalToast.show('请先选择品牌');
  void wait(
    () => get(APIS.queryWebsiteByName, { rentalCompanyId }),
    (outlets) => {
      if (!outlets?.length) return globalToast.show('该品牌暂无网点，请联系楼盘字典部~');
      const data = outlets.map((outlet) => ({ id: outlet.websiteId, name: outlet.websiteName }));
      openPicker(
        'SelectPicker',
        { title: '选择网点名称', data, type: 'website', hasRemark: true, selected: websiteId },
        ({ id, name }) => change({ websiteId: String(id), websiteName: name }),
      );
    },
  );
}
