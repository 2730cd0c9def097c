import { Page } from '../../widgets/page/Page';
import { ClueRuleContent } from './ClueRuleContent';

export const ClueRuleList = () => (
  <Page title="规则说明">
    <ClueRuleContent entrance="DETAIL" />
  </Page>
);
