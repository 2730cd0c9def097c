import { type ComponentRef, type RefObject, useState } from 'react';
// eslint-disable-next-line no-restricted-syntax -- only what `TextEntry` is made of
import { type LayoutRectangle, Pressable, TextInput, type TextInputProps } from 'react-native';

import { isAndroid } from '../native/platform';

type Props = TextInputProps & { ref: RefObject<ComponentRef<typeof TextInput> | null> };

/**
 * The phone's own text box. An Android's keeps each finger that comes down on a single line (`ReactEditText.kt`), so
 * that forms wouldn't scroll from there. Until somebody types in it, a cover takes the finger: a tap on that goes to
 * the box, and a swipe to the page. Screen readers know only the box.
 */
export function CoveredInput({ ref, ...props }: Props) {
  const [place, setPlace] = useState<LayoutRectangle>();
  const [isOpen, setIsOpen] = useState(false);
  if (!isAndroid || props.multiline) return <TextInput {...props} ref={ref} />;

  const isLocked = props.readOnly || props.editable === false;
  function open() {
    if (isLocked) return;
    // Also if the phone refuses the focus: then the next tap is the box's own.
    setIsOpen(true);
    ref.current?.focus();
  }

  return (
    <>
      <TextInput
        {...props}
        ref={ref}
        onLayout={(event) => {
          props.onLayout?.(event);
          setPlace(event.nativeEvent.layout);
        }}
        onFocus={(event) => {
          setIsOpen(true);
          props.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsOpen(false);
          props.onBlur?.(event);
        }}
      />
      {place && !isOpen && (
        <Pressable
          accessible={false}
          focusable={false}
          importantForAccessibility="no"
          onPress={open}
          style={{
            position: 'absolute',
            left: place.x,
            top: place.y,
            width: place.width,
            height: place.height,
          }}
        />
      )}
    </>
  );
}
