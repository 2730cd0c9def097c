import type { ComponentType, ReactNode, Ref } from 'react';

import { StatusView } from '../page/status/StatusView';
import { type ListHandle, ListView, type ListViewProps } from './ListView';

type StatusProps = { reLoading?: boolean; status?: string; onRefresh?: () => void };

/** Shows the status in place of the component, if there is one. */
export function withStatus<Props extends object>(Component: ComponentType<Props>) {
  return function WithStatus(props: Props & StatusProps) {
    const { reLoading, status, onRefresh } = props;
    if (reLoading || status) return <StatusView loading={reLoading} status={status} onRetry={onRefresh} />;
    return <Component {...props} />;
  };
}

type RowsProps<Row> = Pick<
  ListViewProps<Row>,
  'separator' | 'keyboardDismissMode' | 'onTouchMove' | 'style'
> & {
  dataSource: readonly Row[];
  renderItem: (info: { item: Row; index: number }) => ReactNode;
  keyExtractor?: (row: Row, index: number) => string;
  dataLoading?: boolean;
  onRefresh?: () => void;
  ref?: Ref<ListHandle>;
};

function Rows<Row>({
  dataSource,
  renderItem,
  keyExtractor,
  dataLoading,
  onRefresh,
  ...look
}: RowsProps<Row>) {
  return (
    <ListView
      {...look}
      rows={dataSource}
      renderRow={(item, index) => renderItem({ item, index })}
      rowKey={keyExtractor}
      onPull={onRefresh}
      isPulled={dataLoading}
    />
  );
}

/** A list of rows that the screen has loaded itself, or its status. New screens use `ListView`. */
export const ThemedList = withStatus(Rows) as <Row>(props: RowsProps<Row> & StatusProps) => ReactNode;
