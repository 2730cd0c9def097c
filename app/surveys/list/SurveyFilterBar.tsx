/*
 * Draws the filter bar above a list of surveys, one dropdown for each filter. Place and sorting
 * appear on both pages; the pool adds the booking type and the door password, the broker's own
 * page the status and the days. The bar keeps no state: its panels take their values from
 * `filters` and hand the choice back to it, and the parent builds the list query from the same
 * object. The place panel also needs that query, without its place, to ask for the business areas.
 */
import type { City } from '../../business/listedCity';
import { APIS } from '../../core/http/apis';
import { options } from '../../domain/enumItems';
import {
  appointScopes,
  appointSorts,
  appointStatuses,
  doorPasswordTypes,
} from '../../domain/surveys/appointments';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import type { useFilters } from '../../widgets/filters/bar/useFilters';
import { SingleChoicePanel } from '../../widgets/filters/choices/SingleChoicePanel';
import { MorePanel } from '../../widgets/filters/more/MorePanel';
import { AreaRequests, placeOptions } from '../../widgets/filters/places/AreaRequests';
import { ANYWHERE, PositionPanel } from '../../widgets/filters/places/PositionPanel';
import { dayForm, positionLabel, type SurveyFilter, type SurveyPage, surveyQuery } from './surveyFilter';

type Filters = ReturnType<typeof useFilters<SurveyFilter>>;
/**
 * The filters that hold a single value and can share ChoicePanel; `position` and `more` have
 * panels of their own.
 */
type Field = 'appointAnTypeEnum' | 'passwordTypeEnum' | 'appointStatusEnum' | 'appointSortEnum';
type Choices = readonly Readonly<{ value: string; label: string }>[];

const SIX_CHARACTERS = 80;

/**
 * Puts a choice with the value '' in front, which ChoicePanel takes as no filter. The sorting is
 * shown without it, so there only a second tap on the chosen entry clears the filter.
 */
const anyOf = (choices: Choices) => [{ value: '', label: '不限' }, ...choices];

type ChoiceProps = { filters: Filters; field: Field; choices: Choices };

/** A tap on the present choice takes it back. */
function ChoicePanel({ filters, field, choices }: ChoiceProps) {
  // An unset filter is undefined here; '' matches the value of the choice 不限.
  const chosen = filters.values[field] ?? '';
  const choose = (value: string, label: string) => {
    // With TO_AUDIT chosen, a tap on TO_AUDIT or on 不限 stores undefined and an empty label, while
    // a tap on COMPLETE stores COMPLETE with its label.
    const isOver = !value || value === chosen;
    // The cast is needed because choices carry plain strings. It holds only while `field` and
    // `choices` belong together, which the types do not check.
    filters.set(field, isOver ? undefined : (value as SurveyFilter[Field]), isOver ? '' : label);
  };
  return <SingleChoicePanel dataSource={choices} value={chosen} onChange={choose} />;
}

const states = options(appointStatuses, 'TO_AUDIT', 'COMPLETE', 'AUDIT_REJECT', 'CANCEL_APPOINTMENT');

type Props = {
  page: SurveyPage;
  city: City;
  /** Height of the list, including this bar. */
  height: number;
  filters: Filters;
};

export function SurveyFilterBar({ page, city, height, filters }: Props) {
  const isPool = page === 'pool';
  // The place is reset to ANYWHERE so that the place chosen now does not narrow the figures for
  // the other areas. The region comes in with each call of `areas` instead.
  const query = surveyQuery(page, city, { ...filters.values, position: ANYWHERE });
  /** The counts follow the other filters. */
  const areas = (regionId: string) =>
    placeOptions(
      APIS.getBusinessArea,
      { ...query, regionId, $regionId: regionId },
      { count: 'more', unlimited: '不限商圈', total: APIS.getBusinessSum },
    );
  // The `index` of each pane equals the name of its filter in SurveyFilter, the name under which
  // `filters` takes its value and label.
  return (
    <DropdownFilterBar height={height} textWidth={SIX_CHARACTERS} navActionText={filters.labels}>
      {isPool ? (
        <TabPane index="appointAnTypeEnum" tab="预约类型">
          <ChoicePanel filters={filters} field="appointAnTypeEnum" choices={anyOf(options(appointScopes))} />
        </TabPane>
      ) : (
        <TabPane index="appointStatusEnum" tab="预约状态">
          <ChoicePanel filters={filters} field="appointStatusEnum" choices={anyOf(states)} />
        </TabPane>
      )}
      <TabPane index="position" tab="区域/商圈">
        <PositionPanel
          atOnce
          areas={areas}
          regions={AreaRequests.getDaquData([city.value], true)}
          cityCode={city.code}
          value={filters.values.position}
          onChange={(position) => filters.set('position', position, positionLabel(position))}
        />
      </TabPane>
      {isPool ? (
        <TabPane index="passwordTypeEnum" tab="房源密码">
          <ChoicePanel
            filters={filters}
            field="passwordTypeEnum"
            choices={anyOf(options(doorPasswordTypes))}
          />
        </TabPane>
      ) : (
        <TabPane index="more" tab="更多">
          <MorePanel form={dayForm} {...filters.panel('more')} />
        </TabPane>
      )}
      <TabPane index="appointSortEnum" tab="排序" iconName="paixu">
        <ChoicePanel filters={filters} field="appointSortEnum" choices={options(appointSorts)} />
      </TabPane>
    </DropdownFilterBar>
  );
}
