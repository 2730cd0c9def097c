import { SingleChoicePanel, type SingleChoiceProps } from './SingleChoicePanel';

/** The panel of the sort tab, whose icon is coloured unless the list is in its default order. */
export const SortPanel = <Sort extends string>(props: SingleChoiceProps<Sort>) => (
  <SingleChoicePanel neutral="DEFAULT_SORT" {...props} />
);
