import { SingleChoicePanel, type SingleChoiceProps } from './SingleChoicePanel';

/** The panel of the sort tab, whose icon is coloured while the list is in any but the default order. */
export const SortPanel = <Sort extends string>(props: SingleChoiceProps<Sort>) => (
  <SingleChoicePanel neutral="DEFAULT_SORT" {...props} />
);
