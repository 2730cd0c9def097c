import { Fragment } from 'react';
import { Text } from 'react-native';

import { colors } from '../../core/theme/theme';

type Props = { children: string | null | undefined; keyword: string; color?: string };

/** Colours the typed word wherever a name contains it. Stands inside a `Text`. */
export const Highlighted = ({ children: name, keyword, color = colors.danger }: Props) =>
  (keyword ? (name ?? '').split(keyword) : [name]).map((part, index) => (
    <Fragment key={index}>
      {index > 0 && <Text style={{ color }}>{keyword}</Text>}
      {part}
    </Fragment>
  ));
