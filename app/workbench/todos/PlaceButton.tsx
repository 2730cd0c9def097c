/*
 * Draws a small map icon for a viewing and, on a tap, records the use and opens the map screen at
 * the meeting place.
 */
import { Pressable } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors } from '../../core/theme/theme';
import type { BandLookTodo } from '../../domain/viewings/bandLookTodos';
import { trackTodo } from './trackTodo';

/** Shows the meeting place on a map. */
export function PlaceButton({ todo }: { todo: BandLookTodo }) {
  // Not checked here: `ViewingTodo` draws this button only if both coordinates are set.
  const { latitude, longitude, bandLookLocation } = todo.jsonStr;

  function openMap() {
    trackTodo(todo.todoTypeEnumDesc, '查看位置');
    const detailsItem = {
      gardenLongitude: longitude,
      gardenLatitude: latitude,
      gardenName: bandLookLocation ?? '',
    };
    push('DavurMapDetails', { detailsItem, tabText: '', mapType: 'ORDER' });
  }

  // The slop widens the touch area of the 18-point icon by 10 on each side, to about 38.
  return (
    <Pressable role="button" accessibilityLabel="查看位置" hitSlop={10} onPress={openMap}>
      <IconFont name="ditu1" size={18} color={colors.accent} />
    </Pressable>
  );
}
