import { ThemedButton } from '../../../widgets/buttons/ThemedButton';

export type ButtonState = { loading?: boolean; disabled?: boolean };

type Props = ButtonState & { onPress?: () => void; children?: string };

/** While it is loading, the spinner replaces the text: there is no room for both. */
export const ClaimButton = ({ children = '认领', ...props }: Props) => (
  <ThemedButton {...props} accessibilityLabel={children} type="primary" radius width={58} height={29}>
    {props.loading ? '' : children}
  </ThemedButton>
);
