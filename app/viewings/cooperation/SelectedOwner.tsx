import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { KeywordPickPage } from '../../widgets/pickers/search/KeywordPickPage';

/** Searches for a broker to share the commission with. */
export const SelectedOwner = ({ route: { params } }: ScreenProps<'SelectedOwner'>) => (
  <KeywordPickPage
    event={params.event}
    title={params.title ?? ''}
    path="/security/order/order/queryCooperator"
    field="cooperatorName"
    trigger="typing"
    maxLength={6}
    placeholder="请输入合作人名称"
    rowKey="cooperatorId"
    nameOf={({ cooperatorName }) => cooperatorName}
    noteOf={({ cooperatorOrg }) => cooperatorOrg}
    linger={500}
  />
);
