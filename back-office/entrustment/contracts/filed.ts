import type { ContractFile } from '../../../app/domain/contracts/saleContracts.ts';
import type { Office } from '../../office.ts';

/** Gives new files an id. Later changes name the files by it. */
export const filed = <File extends ContractFile>(
  { entrustment }: Office,
  files: readonly File[] | null | undefined,
): File[] => (files ?? []).map((file) => (file.id ? file : { ...file, id: `F${++entrustment.filedCount}` }));
