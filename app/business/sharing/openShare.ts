import type { RoomRecord } from '../../domain/roomRecord';
import { globalToast } from '../../core/toast';

type Shared = { type: 'ROOM' | 'SALEROOM'; data: RoomRecord; leaseType: RoomRecord['leaseTypeEnum'] };

/** Will offer the ways in which something can be shown to customers. */
export const openShare = (_shared: Shared) => globalToast.show('“分享”正在建设中');
