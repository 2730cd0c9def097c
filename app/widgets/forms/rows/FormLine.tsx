import { type ComponentType, memo } from 'react';
import { Text, View } from 'react-native';

import { FormStyles } from '../FormStyles';
import { useFaultPlace } from './faultPlace';
import { rowKinds } from './kinds/rowKinds';
import type { LatestForm } from './latestForm';
import type { lookOf } from './lookOf';
import type { RowProps } from './RowProps';
import { sameContent } from './sameContent';

type Kind = keyof typeof rowKinds;
type Props = { id: string; look: ReturnType<typeof lookOf>; isFirst: boolean; latest: LatestForm };

/**
 * One row of a form, with a star if it is required. The React compiler doesn't memoise
 * the components of a list, so `memo` does: a typed letter redraws only its own row.
 */
export const FormLine = memo(function FormLine({ id, look, isFirst, latest }: Props) {
  const Row = rowKinds[look.row.kind as Kind] as ComponentType<RowProps<Kind>>;
  const view = useFaultPlace(look.row);
  return (
    <View ref={view} style={!isFirst && FormStyles.line}>
      {look.row.required && <Text style={FormStyles.impTxt}>*</Text>}
      <Row
        {...(look as Pick<RowProps<Kind>, 'row' | 'form' | 'isLocked'>)}
        now={() => latest.now(id) as ReturnType<RowProps<Kind>['now']>}
        change={latest.change}
        onLeave={latest.leave}
      />
    </View>
  );
}, sameContent);
