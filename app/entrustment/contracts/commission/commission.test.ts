/*
 * Checks, without a screen or an office, which files a change adds and which it deletes.
 */
import type { SaleCommitteeRecord } from '../../../domain/contracts/saleContracts';
import { changedCommission, storedCommission } from './commissionFields';

it('drops only the files that the broker has removed, and never the evidence of a revocation', () => {
  const images = (['CONTRACT', 'QR_CODE', 'REVOKE'] as const).map((committeeImageTypeEnum, index) => ({
    id: String(index),
    imgUrl: `/${index}`,
    committeeImageTypeEnum,
  }));
  const stored = storedCommission({ images } as unknown as SaleCommitteeRecord);
  expect(stored.committeePrice).toBeNull();
  const added = { imgUrl: '/new.pdf', committeeImageTypeEnum: 'CONTRACT' as const };
  // File 0 gives way to the new one, and file 1 stays. File 2, the evidence, never got into the
  // fields, so it can't be taken for removed.
  const sent = changedCommission({ ...stored, propertyData: [added] }, stored);
  expect(sent.saveImages).toEqual([{ ...added, entrustImageTypeEnum: 'CONTRACT' }]);
  expect(sent.deleteImages.map(({ id }) => id)).toEqual(['0']);
});
