/*
 * Lets the user set further filters for a house list and sends them back to it. The route says
 * which kind of list is asking; from this come the form and the filters to leave out. On
 * confirming, the values pass through moreAnswer and return under the event named by the caller.
 */
import { houseExclusions } from '../business/houses/filters/more/exclusions';
import { moreAnswer } from '../business/houses/filters/more/moreAnswer';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { useRights } from '../core/session/permissions';
import { pickFilterForm } from '../domain/filters/pickFilterForm';
import { MoreFilters } from '../widgets/filters/more/MoreFilters';
import { Page } from '../widgets/page/Page';
import { usePickerAnswer } from '../widgets/pickers/usePickerAnswer';

/** Closing the page without "确定" changes nothing. */
export function SelectMorePage({ route }: ScreenProps<'SelectMorePage'>) {
  const { leaseTypeEnum, actualUseEnum, pageType = 'house', value = {}, event } = route.params;
  // The exclusions depend on rights.holds, so nothing is drawn until the rights are loaded;
  // otherwise the form could start with the wrong filters.
  const rights = useRights();
  const answer = usePickerAnswer(event);
  const form = pickFilterForm(leaseTypeEnum, actualUseEnum, pageType);
  return (
    <Page title="更多筛选">
      {rights.loaded && (
        <MoreFilters
          form={form}
          value={value}
          exclusions={houseExclusions(form, pageType, rights.holds)}
          onConfirm={(values) => void answer(moreAnswer(values))}
        />
      )}
    </Page>
  );
}
