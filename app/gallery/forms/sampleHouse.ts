/*
 * Holds a sample house record, the rows that edit it and the checks that guard it. Choices that
 * show a name but store an id keep both in the record, and a row writes or clears the two
 * together. The area is the value others lean on: it decides whether the row for workstations
 * appears, feeds the computed price and has to be above zero to pass.
 */
import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import { elevatorList, hasLeaseList, roomStructureEnumList } from '../../domain/houses/houseFormLists';
import type { Check } from '../../widgets/forms/checks';
import { spreadLabels } from '../../widgets/forms/rows/spreadLabels';
import type { UploadedImage, UploadedVideo } from '../../widgets/uploads/uploadedFiles';

export type House = {
  gardenId: string;
  gardenName: string;
  roomNumber: string;
  /**
   * Text as typed, so each use converts it with `Number` first. Empty text becomes 0 and malformed
   * text NaN.
   */
  coveredArea: string;
  minStation: string;
  maxStation: string;
  /**
   * The id and its readable name are a pair, set by one select row; changing only one would show a
   * name that doesn't fit the id.
   */
  roomDirectionEnum: string;
  roomDirectionEnumDesc: string;
  roomStructureEnum: string;
  /**
   * Null means that nothing is chosen yet, which is different from a chosen false. The row has
   * `canClear`, so the answer can be taken back.
   */
  elevator: boolean | null;
  hasLease: string[];
  freeFrom: string;
  visitAt: string;
  remark: string;
  images: UploadedImage[];
  videos: UploadedVideo[];
};

/**
 * Not everything starts blank: the structure and the lease have a first choice already, while
 * `elevator` starts undecided.
 */
export const empty: House = {
  gardenId: '',
  gardenName: '',
  roomNumber: '',
  coveredArea: '',
  minStation: '',
  maxStation: '',
  roomDirectionEnum: '',
  roomDirectionEnumDesc: '',
  roomStructureEnum: 'FLAT_BED',
  elevator: null,
  hasLease: ['NO_LEASE'],
  freeFrom: '',
  visitAt: '',
  remark: '',
  images: [],
  videos: [],
};

/**
 * The order here matters to the reader of the form: the area comes before the rows that depend on
 * it.
 */
export const rows = spreadLabels<House>([
  {
    label: '楼盘',
    kind: 'pick',
    nameField: 'gardenName',
    placeholder: '选择楼盘',
    required: true,
    // The picker gets the current id to mark the selection. Its answer is written in one `change`,
    // so id and name never get out of step.
    open: ({ gardenId }, change) =>
      openPicker(
        'RadioSearchGarden',
        {
          title: '选择楼盘',
          url: APIS.queryGardensForLocalPerfect,
          params: { cityCode: 'SHENZHEN' },
          type: 'garden',
          selected: gardenId,
        },
        ({ id, name }) => change({ gardenId: id, gardenName: name }),
      ),
    cleared: { gardenId: '', gardenName: '' },
  },
  { label: '房号', kind: 'text', field: 'roomNumber', maxLength: 20, required: true },
  { label: '建筑面积', kind: 'number', field: 'coveredArea', unit: '平米', maxLength: 9, required: true },
  {
    label: '容纳工位',
    kind: 'range',
    field: 'minStation',
    upTo: 'maxStation',
    unit: '个',
    // Depends on the area, two rows above.
    shown: ({ coveredArea }) => Number(coveredArea) > 0,
  },
  {
    label: '朝向',
    kind: 'select',
    field: 'roomDirectionEnum',
    nameField: 'roomDirectionEnumDesc',
    url: APIS.queryRoomDirectionEnum,
  },
  { label: '结构', kind: 'radio', field: 'roomStructureEnum', options: roomStructureEnumList },
  { label: '电梯口', kind: 'radio', field: 'elevator', options: elevatorList, canClear: true },
  { label: '空置日期', kind: 'date', field: 'freeFrom', cleared: { freeFrom: '' } },
  { label: '看房时间', kind: 'dateTime', field: 'visitAt', minDate: new Date() },
  {
    label: '每平米',
    kind: 'fact',
    // An area of 60 gives 9000 / 60 = 150. Empty, zero or malformed text falls back to 90 and so
    // gives 100, which avoids a division by zero and NaN on the screen.
    text: ({ coveredArea }) => `${Math.round(9000 / (Number(coveredArea) || 90))}元/月`,
  },
  { label: '租约', kind: 'multi', field: 'hasLease', options: hasLeaseList },
  { label: '备注信息', kind: 'longText', field: 'remark', placeholder: '请输入备注信息', maxLength: 300 },
  { label: '照片', note: '(最多3张)', kind: 'images', field: 'images', url: APIS.file, maximum: 3 },
  { label: '视频', kind: 'videos', field: 'videos', maximum: 1 },
]);

/**
 * The area is tested as not above zero, rather than as zero or less, because every comparison with
 * NaN is false: "12a" becomes NaN and is still refused.
 */
export const checks: Check<House>[] = [
  ['gardenId', (id) => !id, '请选择楼盘！'],
  ['roomNumber', (number) => !number, '请输入房号！'],
  ['coveredArea', (area) => !(Number(area) > 0), '请输入大于0的面积！'],
];
