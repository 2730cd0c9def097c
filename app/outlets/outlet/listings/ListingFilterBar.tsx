import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { colors, space } from '../../../core/theme/theme';
import { useRecord } from '../../../widgets/details/useRecord';
import { openDialog } from '../../../widgets/dialogs/windows/openDialog';
import { DropdownBarLabel } from '../../../widgets/filters/bar/DropdownBarLabel';
import { MoreSheet, PriceSheet, WheelSheet } from './filterSheets';
import { kindsWith, type ListingFilter, sortsFor, withKind } from './listingFilter';

type Props = { websiteId: string; filter: ListingFilter; onChange: (filter: ListingFilter) => void };

/** The filters for the products of an outlet. Each opens a sheet. */
export function ListingFilterBar({ websiteId, filter, onChange }: Props) {
  const { record: amounts } = useRecord(APIS.getListingTypeSum, { websiteId });
  const { type, price, more, sort } = filter;

  /** Opens a sheet and applies its answer. */
  async function ask<Value>(
    sheet: (visible: boolean, close: (value?: Value) => void) => ReactNode,
    changed: (value: Value) => ListingFilter,
  ) {
    const value = await openDialog<Value | undefined>(sheet);
    if (value !== undefined) onChange(changed(value));
  }

  const tabs = [
    {
      text: '类型',
      active: !!type,
      open: () =>
        ask<typeof type>(
          (visible, onClose) => (
            <WheelSheet
              title="房源信息筛选"
              choices={kindsWith(amounts)}
              value={type}
              {...{ visible, onClose }}
            />
          ),
          (value) => withKind(filter, value),
        ),
    },
    {
      text: '价格',
      active: !!(price.min || price.max),
      open: () =>
        ask<typeof price>(
          (visible, onClose) => <PriceSheet value={price} {...{ visible, onClose }} />,
          (value) => ({ ...filter, price: value }),
        ),
    },
    {
      text: '更多',
      active: !!more.havingVmrUnitPrice,
      open: () =>
        ask<typeof more>(
          (visible, onClose) => <MoreSheet value={more} {...{ visible, onClose }} />,
          (value) => ({ ...filter, more: value }),
        ),
    },
    {
      text: '排序',
      icon: 'paixu' as const,
      active: sort !== 'DEFAULT_SORT',
      open: () =>
        ask<typeof sort>(
          (visible, onClose) => (
            <WheelSheet title="排序" choices={sortsFor(type)} value={sort} {...{ visible, onClose }} />
          ),
          (value) => ({ ...filter, sort: value }),
        ),
    },
  ];

  return (
    <View style={styles.bar}>
      {tabs.map(({ text, open, ...look }) => (
        <DropdownBarLabel
          key={text}
          text={text}
          title={text}
          {...look}
          open={false}
          onPress={() => void open()}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
});
