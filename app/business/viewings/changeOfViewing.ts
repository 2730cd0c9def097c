import { recordChanged } from '../recordChanged';

type Viewing = { bandLookId: string; customerName?: string | null; time?: string | null };

/** What `useChange` needs to know of a viewing, wherever the broker cancels or confirms it. */
export const changeOfViewing = ({ bandLookId, customerName, time }: Viewing) => ({
  record: `viewing ${bandLookId}`,
  about: `客户${customerName ?? ''}${time ?? ''}的带看预约`,
  tellOthers: recordChanged.viewing,
});
