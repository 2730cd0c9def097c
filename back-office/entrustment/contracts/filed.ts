import type { ContractFile } from '../../../app/domain/contracts/saleContracts.ts';
import type { Office } from '../../office.ts';

/** Gives every file that is new to the office an id, by which later changes name it. */
export const filed = <File extends ContractFile>(
  { entrustment }: Office,
  files: readonly File[] | null | undefined,
): File[] => (files ?? []).map((file) => (file.id ? file : { ...file, id: `F${++entrustment.filedCount}` }));
