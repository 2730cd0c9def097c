import { type ComponentType, memo } from 'react';
import { Text, View } from 'react-native';

import { FormStyles } from '../FormStyles';
import type { Hand } from './createHand';
import { useFaultPlace } from './faultPlace';
import type { lookOf } from './lookOf';
import { rowKinds } from './rowKinds';
import type { RowProps } from './RowProps';
import { sameContent } from './sameContent';

type Kind = keyof typeof rowKinds;
type Props = { id: string; look: ReturnType<typeof lookOf>; isFirst: boolean; hand: Hand };

/** One row with its mark. By hand, since the compiler spares no components within a list: a typed key runs one row. */
export const FormLine = memo(function FormLine({ id, look, isFirst, hand }: Props) {
  const Row = rowKinds[look.row.kind as Kind] as ComponentType<RowProps<Kind>>;
  const view = useFaultPlace(look.row);
  return (
    <View ref={view} style={!isFirst && FormStyles.line}>
      {look.row.required && <Text style={FormStyles.impTxt}>*</Text>}
      <Row
        {...(look as Pick<RowProps<Kind>, 'row' | 'form' | 'isLocked'>)}
        now={() => hand.now(id) as ReturnType<RowProps<Kind>['now']>}
        change={hand.change}
        onLeave={hand.leave}
      />
    </View>
  );
}, sameContent);
