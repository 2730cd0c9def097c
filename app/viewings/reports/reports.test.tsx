/*
 * Tests both report screens against a practice office whose answers are forced per path, and the
 * order of the checks without any screen. Toasts are gathered through the global event, so a test
 * can read the notice that a broker would see.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { minuteOf } from '../../../back-office/calendar';
import { listen } from '../../core/events';
import { openPicker } from '../../core/navigation/openPicker';
import type { ReportListing } from '../../domain/viewings/bandReports';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';
import { firstFault } from '../../widgets/forms/checks';
import { reportChecks } from './reportForms';

const tap = async (name: string) => userEvent.press(await screen.findByText(name));
/**
 * The listener is registered once and keeps pushing to this array, so it is emptied in place
 * before each test instead of being replaced.
 */
const toasts: string[] = [];
listen('globalToastShow', ({ text }) => toasts.push(text));
beforeEach(() => void (toasts.length = 0));

/**
 * Times are relative to now because the checks compare them with the current time.
 */
const inHours = (hours: number) => minuteOf(Date.now() + hours * 3_600_000);

const agents = '/security/order/order/appointBandReportSelectSaasPerson';
const agent = { id: '9', name: '叶青禾', companyName: '听潮资产', saasPersonPhone: '13900000000' };

it('gives a stored report to another agent, with no phone but his own', async () => {
  const office = practiceOffice();
  await showScreen('ExitReport', { office, params: { bandReportId: '60001400', orderId: '600014' } });
  // The list of agents is forced before the button is pressed, so the answer is ready when the
  // picker asks for it.
  async function choose(name: string) {
    await office.force({ path: agents, result: [{ id: '8', name: '程远' }, agent] });
    await userEvent.press(await screen.findByRole('button', { name: '招商人员' }));
    await tap(name);
  }
  await screen.findByText('联系招商人员');
  // This agent comes without a phone, so the way to contact him must vanish, and the phone of the
  // stored agent must not linger.
  await choose('程远');
  expect(await screen.findByText(/-程远$/)).toBeOnTheScreen();
  expect(screen.queryByText('联系招商人员')).toBeNull();
  await choose('叶青禾');
  expect(await screen.findByText('听潮资产-叶青禾')).toBeOnTheScreen();

  const path = '/security/order/order/editBandReport';
  // A refused save still posts its body, so one attempt shows both the failure notice and what was
  // sent.
  await office.force({ path, result: false });
  await tap('保存');
  await waitFor(() => expect(toasts).toEqual(['保存失败']));
  const [{ body }] = await office.asked(path);
  expect(body).toMatchObject({ bandReportId: '60001400', saasPersonId: '9', phone: '13900000000' });
});

it('asks for a time ahead first, then for an agent', () => {
  const complete = { bandReportLookTime: inHours(1), saasPersonId: '1' };
  const untimed = { ...complete, bandReportLookTime: '' };
  const unsent = { ...complete, saasPersonId: '' };
  // The report without an agent comes first in the list, yet the missing time wins, since each
  // check goes through all reports before the next one starts.
  expect(firstFault(reportChecks, [unsent, untimed])).toBe('请选择时间');
  const lastEvening = { ...unsent, bandReportLookTime: inHours(-12) };
  expect(firstFault(reportChecks, [complete, lastEvening])).toBe('选择的时间不能小于当前时间');
  expect(firstFault(reportChecks, [complete, unsent])).toBe('请选择招商人员');
  // Seven days ahead is beyond what can be newly chosen, but a stored time only has to lie in the
  // future.
  const nextWeek = { ...complete, bandReportLookTime: inHours(7 * 24) };
  expect(firstFault(reportChecks, [complete, nextWeek])).toBeUndefined();
});

it('completes the reports of a viewing and hands all of them back', async () => {
  const office = practiceOffice();
  await office.force({ path: agents, result: [agent] });
  await showScreen('SearchUser', { office });
  const onAnswer = jest.fn();
  const known = { saasPersonId: '1', saasPersonName: '林', bandReportLookTime: inHours(1) };
  // The second listing has neither rooms, time nor agent, so it shows what the form fills in by
  // itself.
  const listings = [known, { buildingId: '10011' }] as ReportListing[];
  const dateTime = inHours(2);
  await act(async () => openPicker('ReportFrom', { listings, dateTime }, onAnswer));

  // The viewing's time has already filled the gap in the second form, so only its agent is
  // missing.
  await tap('提交');
  expect(toasts).toEqual(['请选择招商人员']);
  await userEvent.press(screen.getAllByRole('button', { name: '招商人员' })[1]);
  await tap('叶青禾');
  await tap('提交');
  await waitFor(() => expect(onAnswer).toHaveBeenCalledTimes(1));
  // The first report keeps its own time, one hour ahead, while the second takes the viewing's, two
  // hours ahead.
  expect(onAnswer).toHaveBeenCalledWith([
    expect.objectContaining({ ...known, roomIds: [], roomNames: [] }),
    expect.objectContaining({
      bandReportLookTime: dateTime,
      saasPersonId: '9',
      saasPersonPhone: '13900000000',
    }),
  ]);
});
