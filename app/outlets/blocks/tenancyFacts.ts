/*
 * Lists the companies in an outlet and its ownership as entries for a fact table.
 */
import { joined } from '../../core/tool/texts';
import type { OutletFacts } from '../../domain/houses/outlets/outlets';
import type { Fact } from '../../widgets/details/FactTable';

/** The tenants of an outlet and the owner of its rooms. */
export function tenancyFacts(outlet: OutletFacts): Fact[] {
  const { propertyRightType } = outlet;
  // A `RENTAL` outlet shows its rental and trustee companies, a `COMPANY` outlet its own company
  // name. For any other type, all three entries have `shown` set to false.
  const isRented = propertyRightType === 'RENTAL';
  return [
    {
      label: '入驻企业',
      text: joined(
        (outlet.websiteEnteredCompanyModelList ?? []).map(({ name }) => name),
        ',',
      ),
    },
    { label: '产权类型', text: outlet.propertyRightTypeDesc },
    { label: '包租公司', text: outlet.rentalCompanyName, shown: isRented },
    { label: '托管公司', text: outlet.rentalTrusteeshipName, shown: isRented },
    { label: '公司名称', text: outlet.companyName, shown: propertyRightType === 'COMPANY' },
  ];
}
