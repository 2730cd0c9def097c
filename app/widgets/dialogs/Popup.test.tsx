/*
 * Checks which answer each way of opening and closing a `Popup` gives. `showPopup` renders one
 * popup and collects in `answers` whatever its promises resolve with, so a test can open it
 * several times and compare the whole list. Whether the popup is open is judged by the buttons on
 * the screen.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';

import { Popup, type PopupAnswer, type PopupRef } from './Popup';

async function showPopup(props: Partial<React.ComponentProps<typeof Popup>> = {}) {
  const ref = createRef<PopupRef>();
  await render(<Popup ref={ref} {...props} />);
  const answers: PopupAnswer[] = [];
  // The promise is not awaited, since it resolves only at a later tap. `act` ends as soon as the
  // popup is drawn.
  const open = (ask: (popup: PopupRef) => Promise<PopupAnswer>) =>
    act(async () => void ask(ref.current!).then((answer) => answers.push(answer)));
  // `popup` is the handle of the first render, while `open` reads the newest. The old `close`
  // still works, because it uses only a ref and a state setter.
  return { popup: ref.current!, open, answers };
}

const tap = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const tapBeside = () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
const back = () => fireEvent(screen.root!, 'requestClose');
const buttons = () => screen.queryAllByRole('button').length;

/**
 * Does nothing, but must be passed: without a callback the button would get the closing one.
 */
const stay = () => {};

// The last two columns are the expected answer and whether the popup is still there after the tap.
// A callback that closes the popup must still give index 1, not -1.
it.each<[string, (popup: PopupRef) => Promise<PopupAnswer>, string, PopupAnswer, 'open' | 'closed']>([
  ['alert', (popup) => popup.alert('一', '二'), 'OK', { index: 0, button: { text: 'OK' } }, 'closed'],
  [
    'tip',
    (popup) => popup.tip({ btn: { text: '知道了' } }),
    '知道了',
    { index: 0, button: { text: '知道了' } },
    'closed',
  ],
  ['confirm', (popup) => popup.confirm({}), 'Cancel', { index: 0, button: { text: 'Cancel' } }, 'closed'],
  [
    'confirm with a callback',
    (popup) => popup.confirm({ ok: { text: '确认', callback: stay } }),
    '确认',
    { index: 1, button: { text: '确认' } },
    'open',
  ],
  [
    'confirm whose callback closes',
    (popup) => popup.confirm({ ok: { callback: popup.close } }),
    'OK',
    { index: 1, button: { text: 'OK' } },
    'closed',
  ],
  [
    'pop',
    (popup) => popup.pop({ btns: [{ text: '一' }, { text: '二' }] }),
    '二',
    { index: 1, button: { text: '二' } },
    'open',
  ],
])('%s answers with the tapped button', async (_name, ask, label, answer, state) => {
  const { open, answers } = await showPopup();
  await open(ask);
  await tap(label);
  expect(answers).toEqual([answer]);
  expect(buttons() > 0).toBe(state === 'open');
});

it('answers -1 when it is closed without a button', async () => {
  const onDismiss = jest.fn();
  const { popup, open, answers } = await showPopup({ onDismiss });
  const ask = (asked: PopupRef) => asked.confirm({});

  await open(ask);
  // Opening again answers the question before it with -1, so one answer is there while the second
  // waits.
  await open(ask);
  expect(answers).toEqual([{ index: -1 }]);
  await act(popup.close);
  expect(answers).toHaveLength(2);
  await open(ask);
  await back();
  expect(answers).toHaveLength(3);
  expect(onDismiss).not.toHaveBeenCalled();

  await open(ask);
  await tapBeside();
  expect(answers).toEqual(Array(4).fill({ index: -1 }));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

// `isLoginOut` closes on any tap, whatever the overlay props say, and does so without calling
// `onDismiss`.
it.each([
  [{ isOverlayClickClose: false }, []],
  [{ isOverlay: false }, []],
  [{ isLoginOut: true, isOverlayClickClose: false }, [{ index: -1 }]],
])('with %o a tap beside the box answers %o', async (props, expected) => {
  const onDismiss = jest.fn();
  const { open, answers } = await showPopup({ ...props, onDismiss });
  await open((popup) => popup.confirm({}));
  await tapBeside();
  expect(answers).toEqual(expected);
  expect(onDismiss).not.toHaveBeenCalled();
});

it('shows the first ten texts without the empty ones', async () => {
  const { open } = await showPopup();
  // Twelve texts, the third empty. The cut to ten comes first and counts the empty one, so nine
  // are left.
  const texts = [...Array(12).keys()].map((index) => (index === 2 ? '' : `第${index + 1}行`));
  await open((popup) => popup.alert(...texts));
  expect(screen.getAllByText(/行/)).toHaveLength(9);
  expect(screen.queryByText('第11行')).toBeNull();
});
