import type { ClaimStatus } from '../../domain/houses/claimRecords';
import { OptionMenu } from '../../widgets/dialogs/options/OptionMenu';
import { claimStatuses } from './claimPools';

type Props = {
  value: ClaimStatus;
  /** The number of claimed houses that the broker hasn't looked at yet. */
  newlyClaimed: number;
  onChange: (status: (typeof claimStatuses)[number]) => void;
};

/** Switches between unclaimed and claimed houses. */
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
