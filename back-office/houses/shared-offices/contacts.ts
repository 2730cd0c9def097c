import type { OutletContact } from '../../../app/domain/houses/outlets/shareRoomRecord.ts';
import { diceOf } from '../../invention/dice.ts';
import { inventedName } from '../../invention/names.ts';
import { masked } from '../masked.ts';
import type { Outlet } from './outlets.ts';
import type { Product } from './product.ts';

type Listed = OutletContact & { number: string };

const numberOf = (dice: ReturnType<typeof diceOf>) => `138${dice('number').between(10_000_000, 99_999_999)}`;

/** Three contacts. The first one's number is masked, the second one's open, the third one's missing. */
function contactsOf({ websiteId }: Outlet): Listed[] {
  return ['招商经理', '运营主管', '前台'].map((relationDesc, index) => {
    const dice = diceOf(`outlet ${websiteId} contact ${index}`);
    const number = numberOf(dice);
    return {
      id: `${websiteId}${index + 1}`,
      name: inventedName(dice('name').between(0, 220)),
      relationDesc,
      number,
      phone: [masked(number), number, null][index],
    };
  });
}

/** Some products have no contacts. */
export const contactsFor = ({ shareRoomId, outlet }: Product) =>
  shareRoomId.endsWith('9') ? [] : contactsOf(outlet);
