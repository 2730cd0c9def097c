import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { KeywordPickPage } from '../../widgets/pickers/search/KeywordPickPage';

/** Searches for a colleague who comes along on a viewing. */
export const AddAccompany = ({ route: { params } }: ScreenProps<'AddAccompany'>) => (
  <KeywordPickPage
    {...params}
    path="/openapi/combo/person/getBandLookPeople"
    params={{ commonStatusEnum: 'DISABLED' }}
    field="peopleName"
    trigger="key"
    maxLength={50}
    rowKey="peopleId"
    nameOf={({ peopleName }) => peopleName}
    noteOf={({ peopleOrgName }) => peopleOrgName}
  />
);
