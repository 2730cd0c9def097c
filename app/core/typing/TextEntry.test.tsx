import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { globalToast } from '../toast';
import { TextEntry } from './TextEntry';
import { cutTooLong } from './tooLong';

let name = '';
function Name() {
  const [value, setValue] = useState('');
  const change = (next: string) => {
    name = next;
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
  expect(cutTooLong()).toBe(false);

  await fireEvent.changeText(box, '王小明好');
  expect(await end(box)).toBe(isStopped);
  expect(await screen.findByDisplayValue('王小明')).toBe(box);
  expect(tell.mock.calls).toEqual([['最多3个字，多出的已去掉']]);
  expect(cutTooLong()).toBe(false);
});

it('tells at once that a hidden text was cut', async () => {
  const tell = jest.spyOn(globalToast, 'show').mockClear();
  await render(<TextEntry accessibilityLabel="密码" secureTextEntry maxLength={12} />);
  await fireEvent.changeText(screen.getByLabelText('密码'), 'Shenzhen2026');
  expect(tell).not.toHaveBeenCalled();
  await fireEvent.changeText(screen.getByLabelText('密码'), 'Shenzhen2026!');
  expect(screen.getByLabelText('密码')).toHaveDisplayValue('Shenzhen2026');
  expect(tell.mock.calls).toEqual([['最多12个字，多出的已去掉']]);
});
