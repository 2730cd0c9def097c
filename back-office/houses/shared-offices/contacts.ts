import type { OutletContact } from '../../../app/domain/houses/outlets/shareRoomRecord.ts';
import { diceOf } from '../../invention/dice.ts';
import { strangersName } from '../../invention/names.ts';
import { inventedPhone } from '../../invention/phones.ts';
import { masked } from '../masked.ts';
import type { Outlet } from './outlets.ts';
import type { Product } from './product.ts';

type Listed = OutletContact & { number: string };

/** Three contacts. The first one's number is masked, the second one's open, the third one's missing. */
function contactsOf({ websiteId }: Outlet): Listed[] {
  return ['招商经理', '运营主管', '前台'].map((relationDesc, index) => {
    const dice = diceOf(`outlet ${websiteId} contact ${index}`);
    const number = inventedPhone(dice('number'));
    return {
      id: `${websiteId}${index + 1}`,
      name: strangersName(dice('name')),
      relationDesc,
      number,
      phone: [masked(number), number, null][index],
    };
  });
}

/** Some products have no contacts. */
export const contactsFor = ({ shareRoomId, outlet }: Product) =>
  shareRoomId.endsWith('9') ? [] : contactsOf(outlet);
