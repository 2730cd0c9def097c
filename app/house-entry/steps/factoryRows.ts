/*
 * Describes the form rows that only factories have. spaceRows takes the required ones and passes
 * in the lock, which holds for the use, type and floor structure but leaves the area and the
 * division open. optionalRows appends the extras, a constant list without locks. Every row carries
 * its own condition, so both lists can be added for any house and stay hidden until its use is a
 * factory.
 */
import { APIS } from '../../core/http/apis';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { divisionList, factoryUseTypeEnumList, fireControlList } from '../../domain/houses/houseFormLists';
import type { FormRow } from '../../widgets/forms/FormRow';
import { isFactory, isRent } from './uses';

type Rows = FormRow<HouseForm>[];

/** Required for a factory. */
export const factoryRows = (isLocked: () => boolean): Rows => [
  {
    label: '厂房用途',
    kind: 'radio',
    field: 'factoryUseTypeEnum',
    options: factoryUseTypeEnumList,
    required: true,
    shown: isFactory,
    locked: isLocked,
  },
  {
    label: '厂房类型',
    kind: 'select',
    field: 'factoryTypeEnum',
    nameField: 'factoryTypeEnumDesc',
    url: APIS.queryFactoryTypeEnum,
    required: true,
    shown: isFactory,
    locked: isLocked,
  },
  {
    label: '楼层结构',
    kind: 'select',
    field: 'floorStructureEnum',
    nameField: 'floorStructureEnumDesc',
    url: APIS.queryFloorStructureEnum,
    required: true,
    shown: isFactory,
    locked: isLocked,
  },
  {
    label: '厂房面积',
    kind: 'number',
    field: 'factoryArea',
    maxLength: 9,
    unit: '平米',
    required: true,
    shown: isFactory,
  },
  {
    label: '可分割',
    kind: 'radio',
    field: 'division',
    options: divisionList,
    required: true,
    // The check on this field only looks for a missing value, so this condition is what spares
    // factories for sale from it.
    shown: (form) => isFactory(form) && isRent(form),
  },
];

/**
 * The const assertion keeps kind as the literal 'number'. Without it the type would widen to
 * string and no longer fit a row.
 */
const number = (label: string, field: 'officeArea' | 'dormitoryArea' | 'openSpaceArea', unit = '平米') =>
  ({ label, kind: 'number', field, maxLength: 9, unit, shown: isFactory }) as const;

/** Optional for a factory. */
export const factoryExtras: Rows = [
  {
    label: '消防防护',
    kind: 'radio',
    field: 'fireControl',
    options: fireControlList,
    canClear: true,
    shown: isFactory,
  },
  number('办公室面积', 'officeArea'),
  number('宿舍面积', 'dormitoryArea'),
  number('空地面积', 'openSpaceArea'),
  {
    label: '新旧程度',
    kind: 'select',
    field: 'newOldDegreeEnum',
    nameField: 'newOldDegreeEnumDesc',
    url: APIS.queryNewOldDegreeEnum,
    shown: isFactory,
  },
  { label: '供电电压', kind: 'number', field: 'supplyVoltage', maxLength: 9, unit: 'KVA', shown: isFactory },
];
