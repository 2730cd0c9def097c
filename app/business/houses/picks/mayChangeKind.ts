import { confirm } from '../../../widgets/dialogs/confirm';

/** Chosen rooms have to be of one kind, so that those of the last one go. */
export const mayChangeKind = () => confirm({ title: '切换房源类型将会丢失现有信息，确定切换？' });
