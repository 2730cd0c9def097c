/*
 * Describes the customer form as data: each entry names the fields it edits, and its functions
 * work out labels, units and extra controls from the current form. Two switches steer their
 * neighbours: `isShare` changes the wording of the size row and, together with `isUnitPrice`, the
 * unit of the price row. Changes go back through the `change` callbacks, which get only the fields
 * that differ.
 */
import { APIS } from '../../../core/http/apis';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { RowTick } from '../../../widgets/forms/inputs/RowTick';
import { CoverMark } from '../../../widgets/uploads/tiles/CoverMark';
import { phoneRows } from './phoneRows';
import type { Customer } from './sampleCustomer';

/**
 * The most demanding rows: repeated ones, rows that the form draws itself, and rows that depend on others.
 */
export const customerRows: FormRow<Customer>[] = [
  ...phoneRows,
  {
    label: '意向类型',
    kind: 'radio',
    field: 'isShare',
    options: [
      { id: false, name: '写字楼' },
      { id: true, name: '共享办公' },
    ],
  },
  {
    key: 'size',
    // The label follows `isShare`, so the row has a fixed `key` that stays the same when its text
    // changes.
    label: ({ isShare }) => (isShare ? '需求工位' : '需求面积'),
    kind: 'range',
    field: 'minSize',
    upTo: 'maxSize',
    keys: 'digits',
    separator: '至',
    placeholders: ['请输入', '请输入'],
    maxLength: 6,
    // Only the unit changes with `isShare`; numbers already typed stay in `minSize` and `maxSize`.
    unit: ({ isShare }) => (isShare ? '个' : '平米'),
  },
  {
    key: 'priceKind',
    kind: 'radio',
    field: 'isUnitPrice',
    options: [
      { id: false, name: '总价' },
      { id: true, name: '单价' },
    ],
  },
  {
    key: 'price',
    kind: 'range',
    field: 'minPrice',
    upTo: 'maxPrice',
    placeholders: ['最低价格', '最高价格'],
    // A total price has one unit for both kinds. A unit price with `isShare` true gives 元/位/月,
    // with false 元/㎡/月.
    unit: ({ isShare, isUnitPrice }) => (isUnitPrice ? (isShare ? '元/位/月' : '元/㎡/月') : '元/月'),
  },
  {
    label: '物业费',
    kind: 'number',
    field: 'fee',
    unit: '元/平米*月',
    // The tick edits a second field, `withAir`, from within the row of `fee`, and takes over the
    // row's lock.
    end: ({ withAir }, { change, isLocked }) => (
      <RowTick
        text="含空调费"
        isTicked={withAir}
        isLocked={isLocked}
        onPress={() => change({ withAir: !withAir })}
      />
    ),
  },
  {
    label: '入驻时间',
    kind: 'dateRange',
    field: 'from',
    upTo: 'to',
    minDate: new Date(),
    cleared: { from: '', to: '' },
  },
  {
    label: '现场照片',
    note: '(最多9张)',
    kind: 'images',
    field: 'pictures',
    url: APIS.file,
    maximum: 9,
    from: ['album'],
    // `isStored` is optional, so `!!` turns a missing flag into false: a newly added picture isn't
    // fixed.
    isFixed: ({ isStored }) => !!isStored,
    // Tapping one picture sets `cover` on it and clears it on the others, so one tap leaves one
    // cover. The match is by object identity, so `picture` has to be the very entry of the list
    // and not a copy.
    mark: (picture, changePictures) => (
      <CoverMark
        isCover={!!picture.cover}
        onPress={() => changePictures((all) => all.map((one) => ({ ...one, cover: one === picture })))}
      />
    ),
  },
  { label: '附件', kind: 'media', field: 'files' },
];
