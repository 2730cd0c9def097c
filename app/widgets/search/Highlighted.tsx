import { Text } from 'react-native';

import { colors } from '../../core/theme/theme';
import { piecesOf } from './pieces';

type Props = {
  children: string | null | undefined;
  keyword: string;
  color?: string;
  /** Colours the word wherever the name contains it, not only the first time. */
  everywhere?: boolean;
};

/** Colours the typed word in a name. Stands inside a `Text`. */
export const Highlighted = ({ children: name, keyword, color = colors.danger, everywhere = false }: Props) =>
  piecesOf(String(name ?? ''), keyword, everywhere).map((piece, index) =>
    index % 2 ? (
      <Text key={index} style={{ color }}>
        {piece}
      </Text>
    ) : (
      piece
    ),
  );
