import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
// eslint-disable-next-line no-restricted-syntax -- only what `TextEntry` is made of
import { Keyboard, type LayoutRectangle, Pressable, TextInput, type TextInputProps } from 'react-native';

import { isAndroid } from '../native/platform';

export type PhonesBox = ComponentRef<typeof TextInput>;
type Props = TextInputProps & { ref: RefObject<PhonesBox | null> };

/** Opens the keyboard for a box. */
export function focusAtEnd(box: PhonesBox | null, { length }: string) {
  // An Android's back key closes the keyboard and leaves the focus, and a box that has it gets no keyboard.
  if (isAndroid && !Keyboard.isVisible()) box?.blur();
  // Else its cursor is where it last stood: perhaps in the middle of a number.
  if (isAndroid && length) box?.setSelection(length, length);
  box?.focus();
}

/**
 * The phone's own text box. An Android's keeps each finger that comes down on a single line (`ReactEditText.kt`), so
 * that forms wouldn't scroll from there. Until somebody types in it, a cover takes the finger: a tap on that goes to
 * the box, and a swipe to the page. Screen readers know only the box.
 */
export function CoveredInput({ ref, ...props }: Props) {
  const [place, setPlace] = useState<LayoutRectangle>();
  const [isOpen, setIsOpen] = useState(false);
  const { value = '' } = props;
  const isLocked = props.readOnly || props.editable === false;
  // Otherwise it shows the end of a long text, and no swipe moves that.
  useEffect(() => {
    if (place && isLocked && value) ref.current?.setSelection(0, 0);
  }, [ref, place, isLocked, value]);
  if (!isAndroid || props.multiline) return <TextInput {...props} ref={ref} />;

  function open() {
    if (isLocked) return;
    // Also if the phone refuses the focus: then the next tap is the box's own.
    setIsOpen(true);
    focusAtEnd(ref.current, value);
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
