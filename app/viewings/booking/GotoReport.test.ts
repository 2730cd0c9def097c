/*
 * Checks which reports and rooms an edit of a viewing makes obsolete, and how far ahead a report
 * time may lie. The tests hold the requests open and answer them one by one, so they also fix the
 * order: first which removed rooms need reports, then the reports of the viewing.
 */
import { minuteOf } from '../../../back-office/calendar';
import { formatDate } from '../../core/time/dates';
import { answerByHand } from '../../testing/answerByHand';
import { endOfReportDays } from '../timeWindow';
import { GotoReport, reportTime } from './GotoReport';

const booked = { orderId: '1', bandLookId: '2', dateTime: '2026-01-31 09:30' };
const listing = (...ids: string[]) => ({ bandReportRoomInfoList: ids.map((roomId) => ({ roomId })) });
const report = (bandReportId: string, ...ids: string[]) => ({
  bandReportId,
  allRoomDetailVOS: ids.map((roomId) => ({ roomId })),
});

it('asks nothing while the houses stay the same, in whatever order', async () => {
  const { asked } = answerByHand();
  const callback = jest.fn();
  // Neither list has a room that the other lacks, so both lookups are skipped and the callback
  // gets empty lists at once.
  await GotoReport({ ...booked, type: 'EDIT', roomIds: ['a', 'b'], storedRoomIds: ['b', 'a'] }, callback);
  expect(callback).toHaveBeenCalledWith({ delRooms: [], delBandReport: [] });
  expect(asked).toEqual([]);
});

it('ends the reports of which no room is left, and takes single rooms out of others', async () => {
  const office = answerByHand();
  const callback = jest.fn();
  const done = GotoReport({ ...booked, type: 'EDIT', roomIds: [], storedRoomIds: ['a', 'b', 'c'] }, callback);
  await (await office.request(1)).answer([listing('a', 'b'), listing('c')]);
  // Rooms a and b make up all of report 1, so it ends whole. Report 2 still has d, so only c is
  // taken out.
  await (await office.request(2)).answer([report('1', 'a', 'b'), report('2', 'c', 'd')]);
  await done;
  expect(callback).toHaveBeenCalledWith({
    delRooms: ['c'],
    delBandReport: [expect.objectContaining({ bandReportId: '1' })],
  });
});

it('reports a viewing at most as far ahead as agents take reports', () => {
  const week = minuteOf(Date.now() + 7 * 86_400_000);
  expect(reportTime(week)).toBe(`${formatDate(endOfReportDays(), 'yyyy-MM-dd')} 23:59`);
  expect(reportTime(booked.dateTime)).toBe(booked.dateTime);
});
