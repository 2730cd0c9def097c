/*
 * Turns appointment records into the rows of a survey list and the texts in them. floorTreatment
 * comes first, since it gives each row its key and its floor text; the other functions each make
 * one part of the text from such a row. They keep no state and leave the records unchanged.
 */
import { formatDate } from '../../core/time/dates';
import { joined } from '../../core/tool/texts';
import type { AppointListRecord } from '../../domain/surveys/appointments';
import type { AppointStatus } from '../../domain/surveys/surveyRecords';

export type SurveyRowRecord = Omit<AppointListRecord, 'floors'> & { key: string; floor: string };

/** An appointment for several floors gets a row for each of them. */
export const floorTreatment = (appointments: readonly AppointListRecord[]): SurveyRowRecord[] =>
  appointments.flatMap(({ floors, ...appointment }) => {
    const { appointId, buildingName, roomNumber } = appointment;
    // The single '' keeps an appointment without floors in the list as one row; with an empty
    // array flatMap would drop it.
    const names = floors?.length ? floors.map(({ name }) => name) : [''];
    // Floors of one appointment share its `appointId`, so the index makes the key unique:
    // appointment 7 with two floors gives "7 0" and "7 1".
    return names.map((name, index) => ({
      ...appointment,
      key: `${appointId} ${index}`,
      floor: joined([buildingName, name, roomNumber], '-'),
    }));
  });

const decorations: Record<string, string> = {
  METRO_SIDE: '近地铁',
  PRICE_CHEAP: '低于商圈内80%房源',
  WATER: '上下水',
  RECODE: '备案',
  ELEVATOR: '电梯口',
  DIRECT_RENT: '直租',
  FLOOR: '整层',
  AREA_SMALL: '面积少于60平',
  HARDCOVER: '精装',
  PATTERN: '格局大于2+1',
  BUILDING_FACILITY: '楼内配套齐全',
  NORMAL: '普通',
  WORKBLANK: '毛坯',
  DECORATING: '装修中',
};

/** What the time of the last change means in each status. */
const moments: Partial<Record<AppointStatus, string>> = {
  TO_AUDIT: '上传时间',
  COMPLETE: '审核时间',
  AUDIT_REJECT: '审核时间',
  CANCEL_APPOINTMENT: '取消时间',
};
const bookings = { FIRST_APPOINT: '首次预约', AGAIN_APPOINT: '再次预约' };

function dateLine({ appointStatusEnum: status, appointTypeEnum: type, updateTime }: SurveyRowRecord) {
  // A survey still to be shot is named by its kind of booking, the others by `moments`. A status
  // found in neither gives no name, and so an empty line even if there is a time.
  const name = status === 'TO_SHOOT' ? type && bookings[type] : status && moments[status];
  return name && updateTime ? `${name}: ${formatDate(updateTime, 'yyyy-MM-dd')}` : '';
}

/** The server writes whole numbers as "100.00". */
export function areaOf({ coveredArea }: Pick<SurveyRowRecord, 'coveredArea'>) {
  // Only an ending ".00" is cut, so "88.50" stays as it is. A missing area becomes '' and is
  // returned without the unit.
  const area = String(coveredArea ?? '').replace(/\.00$/, '');
  return area && `${area}平米`;
}

/** Such as "2+1格局-精装". */
export const layoutOf = ({ patternOffice, patternOpen, roomDecorationEnum }: SurveyRowRecord) =>
  joined(
    [
      patternOffice != null && `${patternOffice}+${patternOpen ?? 0}格局`,
      roomDecorationEnum && decorations[roomDecorationEnum],
    ],
    '-',
  );

/** The business area, the key, and the time of the last change. */
export function linesOf(row: SurveyRowRecord) {
  const { regionName, businessName, keyRemark } = row;
  const place = joined([regionName, businessName], '-');
  // The array has three entries in a fixed order; a missing key or time leaves an empty string in
  // its place.
  return [place && `所属商圈: ${place}`, keyRemark ? `房源钥匙: ${keyRemark}` : '', dateLine(row)];
}
