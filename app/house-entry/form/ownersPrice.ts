import { sameMeaning } from '../../core/tool/sameMeaning';
import { priceOf } from '../../domain/house-entry/arithmetic';
import { withEffects } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Follow } from '../../widgets/forms/record/edits';
import type { HouseEntryParams } from '../params';

/** The owner of the claimed house asks for a price for each ㎡, and not for a total. */
export const isAskedForEach = ({ putRoom, roomItem }: HouseEntryParams) =>
  !!putRoom && roomItem?.priceUnit === 'UNIT_ONE';

/** As long as the price for each ㎡ is the owner's, it is the total that another area changes. */
export function followOwner(params: HouseEntryParams): Follow<HouseForm> {
  const asked = isAskedForEach(params) && params.roomItem?.unitPrice;
  if (!asked) return withEffects;
  return (form, changed, before) => {
    const next = withEffects(form, changed, before);
    const isOther = !sameMeaning(form.coveredArea, before.coveredArea);
    if (!isOther || 'price' in changed || !sameMeaning(form.unitPrice, asked)) return next;
    const { price } = priceOf(form);
    return { ...next, unitPrice: form.unitPrice, price: Number(price) ? price : form.price };
  };
}
