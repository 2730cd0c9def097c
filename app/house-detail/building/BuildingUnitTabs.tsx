/*
 * Gives each tower a tab and translates between the tower ids that the caller keeps and the
 * indexes that PagedTabs uses.
 */
import type { TowerItem } from '../../domain/replies/places';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { BuildingUnitInfo } from './BuildingUnitInfo';

type Props = {
  towers: readonly TowerItem[];
  /** Id of the tower to show. The first one if missing. */
  current?: string;
  onChange: (id: string) => void;
  cityCode?: string;
  gardenId: string;
};

/**
 * For an unknown or missing id findIndex gives -1, which Math.max lifts to 0. BuildingDetails
 * renders this only with at least one tower, so there is an id behind the index.
 */
export const BuildingUnitTabs = ({ towers, current, onChange, cityCode, gardenId }: Props) => (
  <PagedTabs
    tabs={towers.map(({ name }) => name)}
    index={Math.max(
      towers.findIndex(({ id }) => id === current),
      0,
    )}
    onIndexChange={(index) => onChange(towers[index].id)}
  >
    {towers.map(({ id }) => (
      <BuildingUnitInfo key={id} cityCode={cityCode} gardenId={gardenId} buildingId={id} />
    ))}
  </PagedTabs>
);
