import type { SharedGarden } from '../../domain/gardenRecords';
import type { RoomRecord } from '../../domain/roomRecord';
import { globalToast } from '../../core/toast';

type Shared =
  | { type: 'ROOM' | 'SALEROOM'; data: RoomRecord; leaseType: RoomRecord['leaseTypeEnum'] }
  | { type: 'GARDEN'; data: SharedGarden };

/** Will offer the ways in which something can be shown to customers. */
export const openShare = (_shared: Shared) => globalToast.show('“分享”正在建设中');

/** Will let the broker choose which lines about it he wants on the clipboard. */
export const openCopy = (_shared: Shared) => globalToast.show('“复制”正在建设中');
