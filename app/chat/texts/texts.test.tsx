/*
 * Opens the remark screen above the settings and checks when saving is offered and when leaving
 * asks a question.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { goBack, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

it('offers to save a remark only once it says something else, and lets an emptied one go', async () => {
  await showScreen('Setting');
  const open = async () => {
    // The remark has 13 characters and the form keeps 10, so the box lacks the last three.
    await act(async () => push('EditRemark', { remark: '溪山科技的采购负责人王先生', imUserId: '7' }));
    return screen.findByDisplayValue('溪山科技的采购负责人');
  };
  const box = await open();
  const save = screen.getByText('保存');
  // The cut text differs from the given one, but nobody has touched it yet.
  expect(save).toHaveStyle({ color: '#ccc' });
  await userEvent.clear(box);
  await userEvent.type(box, '王先生');
  expect(save).not.toHaveStyle({ color: '#ccc' });
  // An empty text can't be saved, so leaving asks nothing.
  await userEvent.clear(box);
  await act(async () => goBack());
  await waitFor(() => expect(screen.queryByText('设置备注')).toBeNull());

  await userEvent.clear(await open());
  await userEvent.type(screen.getByPlaceholderText('请输入'), '王先生');
  await act(async () => goBack());
  expect(await screen.findByText('是否保存本次编辑？')).toBeOnTheScreen();
});
