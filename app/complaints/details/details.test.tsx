/*
 * Checks the wording of the countdown, the choice of blocks by side and the caption of a note
 * card, then plays appeals through the real screens. The screen tests talk to a simulated office,
 * which can be told to refuse a request or lose its answer and which records what it was asked.
 * Two of them need a complaint that can still be appealed, and look for it in the office's own
 * data.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { goBack, push } from '../../core/navigation/navigation';
import type { ComplaintDetail } from '../../domain/complaints/complaintRecord';
import { showScreen } from '../../testing/showScreen';
import { complaintBlocks, type Side } from './complaintBlocks';
import { daysText } from './daysText';

// The pair 60 and 59 marks the border below which single seconds appear. 172,800 is twice 86,400,
// so the hours and minutes are 0 but still written.
it.each([
  [172_800, '2天0小时0分钟'],
  [3600, '1小时0分钟'],
  [60, '0小时1分钟'],
  [59, '0小时0分钟59秒'],
  [0, '--'],
])('says %i seconds in words', (seconds, words) => {
  expect(daysText(seconds)).toBe(words);
});

/**
 * Holds only some of the fields, hence the cast. It has a remark, evidence and an appeal, so that
 * the blocks bound to a side have something to show.
 */
const complaint = {
  id: '1',
  complaintTypeEnum: 'ROOM',
  complaintStatusEnum: 'COMPLAINT_VALID',
  remark: '原话',
  imageModels: [{ imgUrl: '/proof.jpg' }],
  auditOpinion: '属实',
  complaintAppeal: { appealId: '7', appealNo: 'SS7' },
} as Partial<ComplaintDetail> as ComplaintDetail;

// The third case adds an empty supplement: its mere presence brings in two blocks and removes
// `handling` for the accused.
it.each<[Side, string[], object]>([
  ['complainant', ['complaint', 'matter', 'statement', 'handling'], {}],
  ['accused', ['complaint', 'matter', 'handling', 'appeal'], {}],
  [
    'accused',
    ['complaint', 'matter', 'supplement', 'supplement handling', 'appeal'],
    { complaintSupplement: {} },
  ],
  // Until the side is known, nothing shows that only one side may read.
  [undefined, ['complaint', 'matter'], {}],
])('tells the %s only %j', (side, keys, part) => {
  expect(complaintBlocks({ ...complaint, ...part }, side).map(({ key }) => key)).toEqual(keys);
});

// A customer flow or an investment analysis marks the note as one about a shop; the third note has
// neither, so its card uses other captions.
it.each([
  ['RENT', { brightSpot: '转角', customerFlow: '地铁口' }, '铺位亮点：'],
  ['SALE', { brightSpot: '转角', investmentAnalysis: '带租约' }, '铺位亮点：'],
  ['RENT', { brightSpot: '超甲级', familyDecorate: '精装修' }, '户型装修：'],
] as const)('shows a note by what its house is used for', async (leaseTypeEnum, note, caption) => {
  const about = { complaintTypeEnum: 'NOTE', leaseTypeEnum, complaintRoomNoteModel: note } as const;
  // The card sits in the first block, which is there for each side, so undefined will do.
  const [{ below }] = complaintBlocks({ ...complaint, ...about }, undefined);
  await render(<>{below}</>);
  expect(screen.getByText(caption)).toBeOnTheScreen();
});

/**
 * The conditions need fields of the detail, so each listed complaint is loaded in full. If none
 * fits, the result is undefined despite the assertion, and the caller fails when it takes the id
 * out.
 */
async function find(wanted: (detail: ComplaintDetail) => boolean) {
  const { items } = await get(APIS.pageComplaintList, { pageSize: 100 });
  const all = await Promise.all(items.map(({ id }) => get(APIS.getComplaintDetail, { id })));
  return all.find((detail) => wanted(detail!))!;
}

/**
 * The respondent must be the signed-in broker, or the page would not offer an appeal. The decision
 * must be less than 40 hours old, so that the button still has time left.
 */
const findAppealable = () =>
  find(
    ({ complaintStatusEnum, complaintAppeal, respondentId, handlingTime }) =>
      complaintStatusEnum === 'COMPLAINT_VALID' &&
      !complaintAppeal &&
      respondentId === '1001' &&
      handlingTime! > Date.now() - 40 * 3_600_000,
  );

it('keeps the text of a refused appeal, and offers no second one', async () => {
  // This first screen only brings up the office, so that a fitting complaint can be looked up
  // before its page is opened.
  const office = await showScreen('Setting');
  const { id } = await findAppealable();
  await screen.unmount();
  await showScreen('ComplainDetail', { params: { id }, office });
  await userEvent.press(await screen.findByRole('button', { name: '申诉' }));
  await userEvent.type(await screen.findByPlaceholderText(/^请填写申诉说明/), '情况不属实');
  // A null answer is a refusal without an error. It is used up by the first sending, so the second
  // press succeeds with the text still in the form.
  await office.force({ path: APIS.saveComplaintAppeal, result: null });
  await userEvent.press(screen.getByText('确定'));
  expect(await screen.findByText('提交失败，请稍后再试')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('确定'));
  expect(await screen.findByText('申诉单号：')).toBeOnTheScreen();
  // The reloaded complaint has an appeal, so the countdown and its button disappear.
  await waitFor(() => expect(screen.queryByText('申诉时限：')).toBeNull());
  const sent = (await office.asked(APIS.saveComplaintAppeal)).at(-1)!.body;
  expect(sent).toMatchObject({ complaintId: id, appealRemark: '情况不属实' });
  // An appeal is sent with the id of its complaint only.
  expect(sent).not.toHaveProperty('appealId');
});

it('knows of an appeal whose answer was lost, also after its writer has left the form', async () => {
  const office = await showScreen('Setting');
  const { id } = await findAppealable();
  const write = async (text: string) => {
    const about = { complaintId: id, complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE' } as const;
    await act(async () => push('ApplicationForm', { title: '发起申诉', ...about }));
    await userEvent.type(await screen.findByPlaceholderText(/^请填写申诉说明/), text);
    await userEvent.press(screen.getByText('确定'));
  };
  // The office stores this appeal although its answer does not arrive, so the form cannot tell
  // whether it was saved.
  await office.force({ path: APIS.saveComplaintAppeal, isLost: true });
  await write('情况不属实');
  await screen.findByText(/内容可能已经保存/);
  await act(async () => goBack());
  // The form has a button with the same word; the last match belongs to the question asked on
  // leaving.
  await userEvent.press((await screen.findAllByText('确定')).at(-1)!);
  await waitFor(() => expect(screen.queryByText('发起申诉')).toBeNull());

  // Another text is another appeal, and the office accepts only one.
  await write('带看是真实的');
  expect(await screen.findByText('该投诉单已申诉')).toBeOnTheScreen();
  const text = screen.getByPlaceholderText(/^请填写申诉说明/);
  await userEvent.clear(text);
  // The first text again: it is recognised as the appeal that the office already holds, and
  // success is reported without sending it.
  await userEvent.type(text, '情况不属实');
  await userEvent.press(screen.getByText('确定'));
  expect(await screen.findByText('提交成功!')).toBeOnTheScreen();
  // The two requests are the one whose answer was lost and the one with the other text.
  expect(await office.asked(APIS.saveComplaintAppeal)).toHaveLength(2);
});
