/*
 * Follows the report screen through a success, a failure and a retry, to see that old figures are
 * never passed off as new ones.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { showScreen } from '../../testing/showScreen';

const REPORT = '/security/quantitativeReport/queryQuantitativeReportInfo';

it('never shows old figures as those of the chosen days', async () => {
  const office = await showScreen('QuantifyList');
  const report = (roomAdded: number | null) => office.force({ path: REPORT, result: { roomAdded } });
  await screen.findByText('被投诉');

  // 昨日 is already chosen at the start, so this press also proves that choosing the same days again
  // reloads them.
  await report(731);
  await userEvent.press(screen.getByText('昨日'));
  await screen.findByText('731');

  await office.force({ path: REPORT, http: 500 });
  // Months count from 0, so 11 is December.
  const days = { beginDate: new Date(2025, 11, 30).getTime(), endDate: new Date(2026, 0, 2).getTime() };
  practicePhone.answer('openDatePicker', days);
  await userEvent.press(screen.getByText('自定义'));
  await screen.findByText('12/30-01/02');
  const notice = await screen.findByText(/加载失败/);
  // The old figure may stay only because the notice stands above it.
  expect(screen.getByText('731')).toBeOnTheScreen();

  // A real zero has to appear as 0, not as the dash for a missing figure.
  await report(0);
  await userEvent.press(notice);
  await waitFor(() => expect(screen.queryByText('731')).toBeNull());
  expect(screen.getByText('0')).toBeOnTheScreen();
  expect(screen.queryByText(/加载失败/)).toBeNull();
  expect(await office.lastQuery(REPORT)).toMatchObject({ startTime: '2025-12-30', endTime: '2026-01-02' });
});
