import type { ClaimStatus } from '../../domain/houses/claimRecords';
import { OptionMenu } from '../../widgets/dialogs/options/OptionMenu';
import { claimStatuses } from './claimPools';

type Props = {
  value: ClaimStatus;
  /** Houses that were claimed and not looked at yet. */
  newlyClaimed: number;
  onChange: (status: (typeof claimStatuses)[number]) => void;
};

/** Houses to claim, or those that were. */
export const ClaimStatusSelector = ({ value, newlyClaimed, onChange }: Props) => (
  <OptionMenu
    value={value}
    dataSource={claimStatuses.map((status) => ({
      ...status,
      count: status.value === 'CLAIMED' ? newlyClaimed : undefined,
    }))}
    position={{ right: 10, top: 40 }}
    arrowSize={12}
    onChange={onChange}
  />
);
