/*
 * Drives forms as a broker would, by typing and tapping, and then checks what is on the screen or
 * what has been stored. The first tests render small forms that are made here, wrapped by `show`,
 * while the last three open a section of the Gallery screen. Two module variables carry results
 * out of the components: `Form` puts its latest values into `house`, and `Drawn` adds a name to
 * `drawn` whenever it renders. Both outlive a single test, so a test has to render its own form
 * before it reads `house`, and has to empty `drawn` between two measurements.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen, userEvent } from '@testing-library/react-native';
import { type ReactElement, useEffect } from 'react';
import { Text } from 'react-native';

import { elevatorList, hasLeaseList } from '../../domain/houses/houseFormLists';
import { showScreen } from '../../testing/showScreen';
import { DialogHost } from '../dialogs/DialogHost';
import type { CustomProps, FormRow } from './FormRow';
import { FormRows } from './FormRows';
import { useForm } from './useForm';

type House = {
  name: string;
  area: string;
  /**
   * Null is what a second tap on the chosen option stores, as the row has `canClear`. It is left
   * undefined until the first answer.
   */
  elevator?: boolean | null;
  record?: boolean;
  leases: string[];
  stars: number;
  note: string;
};

/**
 * Shows as many asterisks as the value, and each tap adds one. The tests find it by that text, so
 * it has to be looked up as '*' first and as '**' after one tap.
 */
function Stars({ value, onChange }: CustomProps<number>) {
  return <Text onPress={() => onChange(value + 1)}>{'*'.repeat(value)}</Text>;
}

const rows: FormRow<House>[] = [
  { label: '公司名称', kind: 'text', field: 'name' },
  { label: '面积', kind: 'number', field: 'area', shown: ({ name }) => name.includes('大厦') },
  { label: '电梯口', kind: 'radio', field: 'elevator', options: elevatorList, canClear: true },
  { label: '租赁备案', kind: 'select', field: 'record', options: elevatorList },
  { label: '租约', kind: 'multi', field: 'leases', options: hasLeaseList },
  // Only one of these two shows at a time, and they clean their text differently.
  {
    label: '备注',
    kind: 'text',
    field: 'note',
    // With 1 or 2 stars this row shows, and from 3 on the next one, for the same field and under
    // the same label.
    shown: ({ stars }) => stars < 3,
    // The dot gives away which row has handled the text: with three stars '朝南' has to be stored
    // without one.
    clean: (typed) => typed + '.',
  },
  { label: '备注', kind: 'text', field: 'note', shown: ({ stars }) => stars >= 3 },
  { label: '星级', kind: 'custom', field: 'stars', Control: Stars },
];

/**
 * With an infinite `gcTime` no timer is started to clear unused queries. Such a timer could keep
 * Jest from exiting.
 */
const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
const show = (form: ReactElement) =>
  render(<QueryClientProvider client={queryClient}>{form}</QueryClientProvider>);

/**
 * Set by `Form` alone. Tests that render something else would read the values of an earlier form.
 */
let house: House;
function Form() {
  // `follow` returns the form with another name if the stars in its second argument are exactly 3,
  // and otherwise the form as it got it.
  const { form, change } = useForm<House>(
    { name: '', area: '', leases: [], stars: 1, note: '' },
    { shape: { follow: (next, { stars }) => (stars === 3 ? { ...next, name: '三星大厦' } : next) } },
  );
  // Without a list of dependencies this runs after each render, so `house` is current as soon as
  // an awaited tap or letter has been drawn.
  useEffect(() => {
    house = form;
  });
  return (
    <>
      <FormRows rows={rows} form={form} onChange={change} />
      <DialogHost />
    </>
  );
}

it('shows changes of the form, and lets the broker type blanks that are not stored', async () => {
  await show(<Form />);
  // The blank in the middle is stored, the one at the end isn't. The box still has to show it, or
  // a second word could never be typed.
  await userEvent.type(screen.getByLabelText('公司名称'), 'Qorn Towers ');
  expect(house.name).toBe('Qorn Towers');
  expect(screen.getByLabelText('公司名称')).toHaveDisplayValue('Qorn Towers ');

  // Two taps take the stars from 1 to 3, and `follow` then renames the house. The box has to give
  // up the typed text for the new name, and since that contains '大厦', the row for the area appears
  // too.
  await userEvent.press(screen.getByText('*'));
  await userEvent.press(screen.getByText('**'));
  expect(screen.getByLabelText('公司名称')).toHaveDisplayValue('三星大厦');
  expect(screen.getByLabelText('面积')).toBeOnTheScreen();
  await userEvent.type(screen.getByLabelText('备注'), '朝南');
  expect(house.note).toBe('朝南');
});

const drawn: string[] = [];
/**
 * Draws nothing. It stands at the end of a row and notes that the row has been rendered.
 */
function Drawn({ name }: { name: string }) {
  drawn.push(name);
  return null;
}

/** Rows of many kinds, with functions that are made anew at each letter. */
function LongForm() {
  // The fields are f0 to f79, and the remainder of the index by 4 decides the kind. So f0, f4 and
  // f40 are text rows, which the test below relies on to type in them.
  const names = Array.from({ length: 80 }, (_, index) => 'f' + index);
  const { form, change } = useForm(Object.fromEntries(names.map((name) => [name, ''])));
  const all = names.map((field, index): FormRow<typeof form> => {
    const row = { label: field, field, end: () => <Drawn name={field} /> };
    if (index % 4 === 1) return { ...row, kind: 'radio', options: () => [{ id: 1, name: '是' }] };
    if (index % 4 === 2) return { ...row, kind: 'select', options: () => [{ id: 1, name: '是' }] };
    if (index % 4 === 3) return { ...row, kind: 'date', minDate: () => new Date(2024, 1, 1) };
    // `locked` reads f0 in every text row, but its result can change only for f4, which is locked
    // once f0 is 'x'.
    return { ...row, kind: 'text', unit: () => '米', locked: ({ f0 }) => f0 === 'x' && index === 4 };
  });
  return <FormRows rows={all} form={form} onChange={change} />;
}

it('draws only the row that is typed in, and those that depend on it', async () => {
  await show(<LongForm />);
  // `splice(0)` returns the names and empties the list, so the next check sees only what was drawn
  // after it. Exactly 80 means that each row was drawn once at the start.
  expect(drawn.splice(0)).toHaveLength(80);
  await userEvent.type(screen.getByLabelText('f40'), 'abc');
  // A set, because three letters may draw the same row several times.
  expect(new Set(drawn.splice(0))).toEqual(new Set(['f40']));
  await userEvent.type(screen.getByLabelText('f0'), 'x');
  expect(new Set(drawn.splice(0))).toEqual(new Set(['f0', 'f4']));
});

it('shows a chosen entry also if its name was not stored', async () => {
  const row: FormRow<House> = {
    label: '租赁备案',
    kind: 'select',
    field: 'record',
    nameField: 'note',
    options: elevatorList,
  };
  // `record` holds an id, but `note`, the row's `nameField`, holds no name for it. '是' can
  // therefore only come from looking up `true` among the options.
  const form = { name: '', area: '', leases: [], stars: 1, note: '', record: true };
  await show(<FormRows rows={[row]} form={form} />);
  expect(screen.getByText('是')).toBeOnTheScreen();
});

it('stores the ids of what is chosen', async () => {
  await show(<Form />);
  const tap = (name: string) => userEvent.press(screen.getByText(name));

  // The first tap stores false, and the second takes the answer back. False and null have to stay
  // distinct, as '否' is an answer too.
  await tap('否');
  expect(house.elevator).toBe(false);
  await tap('否');
  expect(house.elevator).toBeNull();

  // '不解约' is tapped twice and so drops out again. The two that remain are not stored in the order
  // of the taps: '无租约' came first, but its id stands last.
  await tap('无租约');
  await tap('不解约');
  await tap('可协调');
  await tap('不解约');
  expect(house.leases).toEqual(['HARMONIZABLE', 'NO_LEASE']);

  await userEvent.press(screen.getByLabelText('租赁备案'));
  // '否' is also an option of the radio row on the page, so the last match is the one in the sheet.
  await userEvent.press(screen.getAllByText('否').at(-1)!);
  // A quick broker may save while the sheet is still closing.
  expect(house.record).toBe(false);
});

it('saves a form that passes all checks, and keeps its fields when the server refuses it', async () => {
  await showScreen('Gallery', { params: { section: '表单' } });
  // Goes on to the second step, submits, reads the answer and returns to the first step, where the
  // next field can be filled in.
  const save = async (answer: string) => {
    await userEvent.press(await screen.findByText('下一步'));
    await userEvent.press(screen.getByText('提交'));
    expect(await screen.findByText(answer)).toBeOnTheScreen();
    await userEvent.press(screen.getByText('上一步'));
  };

  // One answer appears at a time, for the first check that fails. Each field filled in below lets
  // the form get one check further, until the server answers.
  await save('请选择楼盘！');
  await userEvent.press(screen.getByLabelText('楼盘'));
  await userEvent.type(await screen.findByPlaceholderText('搜索楼盘名称'), '大厦');
  await userEvent.press(await screen.findByText('宝月大厦(国贸)'));
  await save('请输入房号！');
  await userEvent.type(screen.getByLabelText('房号'), '1203');
  await save('请输入大于0的面积！');
  await userEvent.type(screen.getByLabelText('建筑面积'), '80');
  await save('服务器没有接受：备注是空的');
  expect(screen.getByLabelText('房号')).toHaveDisplayValue('1203');
});

it('shows no form when its record fails to load', async () => {
  await showScreen('Gallery', { params: { section: '没有记录的表单' } });
  // This has to come first. While the record is still loading there is no form either, and the
  // next check would pass without proving anything.
  expect(await screen.findByText('重新加载')).toBeOnTheScreen();
  expect(screen.queryByLabelText('房号')).toBeNull();
});

it('checks the reason first and then the evidence, in the order of the page', async () => {
  await showScreen('Gallery', { params: { section: '理由与证据' } });
  // Needs no way back, unlike `save` above: the fields and the button are on the same page.
  const send = async (answer: string) => {
    await userEvent.press(await screen.findByText('提交'));
    expect(await screen.findByText(answer)).toBeOnTheScreen();
  };
  await send('请选择申诉原因');
  await userEvent.press(screen.getByLabelText('申诉原因'));
  await userEvent.press(await screen.findByText('空号'));
  await send('请输入申诉说明');
  await userEvent.type(screen.getByLabelText('申诉说明'), '打不通');
  await send('至少上传一种证据（图片/视频）');
});
