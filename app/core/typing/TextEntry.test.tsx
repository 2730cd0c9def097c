/*
 * Renders `TextEntry` and plays changes and blurs to it, to see what the box shows, what
 * `onChangeText` hands out and when a toast tells of a cut. A text that is too long is registered
 * in the state that `tooLong.ts` shares between boxes. `cutTooLong()` therefore serves both as the
 * save that cuts it and as the question whether anything is left to cut.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import * as platform from '../native/platform';
import { globalToast } from '../toast';
import { TextEntry } from './TextEntry';
import { cutTooLong } from './tooLong';

/**
 * Kept outside the component, so that a test can read what was last handed out for storing.
 */
let name = '';
function Name() {
  const [value, setValue] = useState('');
  const change = (next: string) => {
    name = next;
    // The cut text comes back as `value`. It equals `taken`, so the box goes on showing the longer
    // one.
    setValue(next);
  };
  return <TextEntry accessibilityLabel="姓名" maxLength={3} value={value} onChangeText={change} />;
}

const leave = (box: object) => fireEvent(box as never, 'blur');

it.each([
  ['leaving the box', leave, undefined],
  ['a save', () => cutTooLong(), true],
])('keeps a text that is too long until %s, and tells that it was cut', async (_, end, isStopped) => {
  const tell = jest.spyOn(globalToast, 'show').mockClear();
  await render(<Name />);
  const box = screen.getByLabelText('姓名');
  await fireEvent.changeText(box, 'wang');
  expect(box).toHaveDisplayValue('wang');
  expect(name).toBe('wan');
  await fireEvent.changeText(box, '王小明');
  // Three characters fit, so the box has withdrawn its cut and a save may go on.
  expect(cutTooLong()).toBe(false);

  await fireEvent.changeText(box, '王小明好');
  expect(await end(box)).toBe(isStopped);
  expect(await screen.findByDisplayValue('王小明')).toBe(box);
  expect(tell.mock.calls).toEqual([['最多3个字，多出的已去掉']]);
  expect(cutTooLong()).toBe(false);
});

it('stops the press in a browser that has taken the focus from a text that is too long, and not the next one', async () => {
  jest.replaceProperty(platform, 'isWeb', true);
  // Receives the listeners that `wasCutOnLeaving` adds to `window`, so that the test can send a
  // press itself.
  const touches = new EventTarget();
  Object.assign(window, { addEventListener: touches.addEventListener.bind(touches) });
  await render(<Name />);
  const box = screen.getByLabelText('姓名');
  await fireEvent.changeText(box, '王小明好');
  await leave(box);
  // Leaving has already cut the text. The first call finds only the fresh note of that and forgets
  // it, so the second may send.
  expect([cutTooLong(), cutTooLong()]).toEqual([true, false]);

  await fireEvent.changeText(box, '王小明好');
  await leave(box);
  // A press that comes before the save clears the note: he has had his chance to read the toast.
  touches.dispatchEvent(new Event('pointerdown'));
  expect(cutTooLong()).toBe(false);
  jest.restoreAllMocks();
});

// A ninth digit typed after eight makes the text one longer, which he sees being refused. From an
// empty box nine come at once, and behind dots nothing shows, so both of these are told.
it.each([
  ['a password that is typed', { secureTextEntry: true }, '12345678', true],
  ['a number that is typed', { keyboardType: 'number-pad' }, '12345678', false],
  ['a number that is pasted', { keyboardType: 'number-pad' }, '', true],
] as const)('tells at once what he would not see, of %s: it was cut', async (_, kind, before, isTold) => {
  const tell = jest.spyOn(globalToast, 'show').mockClear();
  await render(<TextEntry accessibilityLabel="输入" maxLength={8} {...kind} />);
  const box = screen.getByLabelText('输入');
  await fireEvent.changeText(box, before);
  expect(tell).not.toHaveBeenCalled();
  await fireEvent.changeText(box, '123456789');
  expect(box).toHaveDisplayValue('12345678');
  expect(tell.mock.calls).toEqual(isTold ? [['最多8个字，多出的已去掉']] : []);
});

it('cuts a number only once the words are gone that came with it', async () => {
  const tell = jest.spyOn(globalToast, 'show').mockClear();
  await render(<TextEntry accessibilityLabel="面积" maxLength={5} keyboardType="decimal-pad" />);
  const box = screen.getByLabelText('面积');
  await fireEvent.changeText(box, '建筑面积1234567㎡');
  expect(box).toHaveDisplayValue('建筑面积1234567㎡');
  expect(tell).not.toHaveBeenCalled();
  await fireEvent.changeText(box, '1234567');
  expect(box).toHaveDisplayValue('12345');
  expect(tell.mock.calls).toEqual([['最多5个字，多出的已去掉']]);
});
