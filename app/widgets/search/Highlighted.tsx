import { Text } from 'react-native';

import { colors } from '../../core/theme/theme';
import { piecesOf } from './pieces';

type Props = { children: string | null | undefined; keyword: string; color?: string };

/** Colours the typed word wherever a name contains it. Stands inside a `Text`. */
export const Highlighted = ({ children: name, keyword, color = colors.danger }: Props) =>
  piecesOf(name ?? '', keyword).map((piece, index) =>
    index % 2 ? (
      <Text key={index} style={{ color }}>
        {piece}
      </Text>
    ) : (
      piece
    ),
  );
