import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { openPicker } from '../../core/navigation/openPicker';
import { formatDate, readDate } from '../../core/time/dates';
import { globalToast } from '../../core/toast';
import type { ReportListing } from '../../domain/viewings/bandReports';
import type { ReportHandOff } from '../../domain/viewings/sentViewings';
import { endOfReportDays } from '../timeWindow';
import type { BookingType } from './bookingTypes';

type Booked = {
  type: BookingType;
  orderId: string;
  bandLookId: string;
  dateTime: string;
  roomIds: string[];
  /** The rooms of the stored viewing. Empty for a new one. */
  storedRoomIds: string[];
};

/**
 * Finds the rooms of a booking that must be reported to their buildings' agents and lets the broker complete
 * the reports. `callback` gets them for the booking, with those that it makes obsolete.
 */
export async function GotoReport(booked: Booked, callback: (handOff: ReportHandOff) => void) {
  try {
    const [removed, added] = await exitSassListingSet(booked);
    const obsolete = await queryDelReplace(booked, removed);
    if (!added.length) return callback(obsolete);
    const { type, dateTime } = booked;
    openPicker('ReportFrom', { listings: added, dateTime: reportTime(dateTime), type }, (forms) =>
      callback({ appointBandReportSaveFormList: forms, ...obsolete }),
    );
  } catch {
    globalToast.show('请求错误');
  }
}

/** Agents take reports only a few days ahead, so a later viewing is reported for the last possible moment. */
export function reportTime(dateTime: string) {
  const latest = endOfReportDays();
  const isLater = (readDate(dateTime)?.getTime() ?? 0) > latest;
  return isLater ? formatDate(latest, 'yyyy-MM-dd hh:mm') : dateTime;
}

const without = (ids: string[], others: string[]) => ids.filter((id) => !others.includes(id));

/** The removed rooms that had been reported, and the new ones that must be. */
async function exitSassListingSet({
  type,
  roomIds,
  storedRoomIds,
}: Booked): Promise<[string[], readonly ReportListing[]]> {
  if (type !== 'ADD' && type !== 'EDIT') return [[], []];
  const known = type === 'EDIT' ? storedRoomIds : [];
  const removed = await queryHousingIsSass(without(known, roomIds), '删除的sass房源');
  const added = await queryHousingIsSass(without(roomIds, known), '新增的sass房源');
  return [
    removed.flatMap((listing) => (listing.bandReportRoomInfoList ?? []).map(({ roomId }) => roomId)),
    added,
  ];
}

/**
 * Those of the rooms that must be reported. If the request fails there are none, so that the booking can go
 * on.
 */
async function queryHousingIsSass(roomIds: string[], queryType: string): Promise<readonly ReportListing[]> {
  if (!roomIds.length) return [];
  return (await get(APIS.IsSassListings, { roomIds, queryType }).catch(() => [])) ?? [];
}

async function queryDelReplace({ orderId, bandLookId }: Booked, removed: string[]): Promise<ReportHandOff> {
  const nothing = { delRooms: [], delBandReport: [] };
  if (!removed.length) return nothing;
  const reports = await get(APIS.repotItemAll, { orderId, bandLookId }).catch((error) => {
    if (error instanceof Refused) return null;
    throw error;
  });
  if (!reports) return nothing;
  const delBandReport = reports
    .map((report) => ({ ...report, roomIds: report.allRoomDetailVOS.map(({ roomId }) => roomId) }))
    .filter(({ roomIds }) => !without(roomIds, removed).length);
  const covered = delBandReport.flatMap(({ roomIds }) => roomIds);
  return { delRooms: without(removed, covered), delBandReport };
}
