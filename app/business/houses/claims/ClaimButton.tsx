import { ThemedButton } from '../../../widgets/buttons/ThemedButton';

export type ButtonState = { loading?: boolean; disabled?: boolean };

type Props = ButtonState & { onPress?: () => void; children?: string };

/** The small button at the end of a claim row. It has no room for a label and a spinner. */
export const ClaimButton = ({ children = '认领', ...props }: Props) => (
  <ThemedButton {...props} accessibilityLabel={children} type="primary" radius width={58} height={29}>
    {props.loading ? '' : children}
  </ThemedButton>
);
