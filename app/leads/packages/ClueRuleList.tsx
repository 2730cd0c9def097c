/*
 * Wraps the rules in a page of their own, with the entrance that shows no adverts.
 */
import { colors } from '../../core/theme/theme';
import { Page } from '../../widgets/page/Page';
import { ClueRuleContent } from './ClueRuleContent';

export const ClueRuleList = () => (
  <Page title="规则说明" background={colors.page}>
    <ClueRuleContent entrance="DETAIL" />
  </Page>
);
