/*
 * Shows a building from four queries that run side by side: statistics, profile, pictures and
 * towers. The statistics feed the summary card and, through useSharedGarden, the object for
 * sharing and copying, so both actions are absent until there are statistics. The profile fills
 * the table of facts, and the towers become tabs at the end of the page. The sections receive
 * their own queries, which lets one of them fail without taking the others away.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { offerShare } from '../../business/sharing/offerShare';
import { openCopy } from '../../business/sharing/openCopy';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { DetailSection } from '../../widgets/details/DetailSection';
import { orBlank } from '../../widgets/details/orBlank';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { BuildingPictures } from './BuildingPictures';
import { BuildingProfile } from './BuildingProfile';
import { BuildingSummary } from './BuildingSummary';
import { BuildingUnitTabs } from './BuildingUnitTabs';
import { useSharedGarden } from './useSharedGarden';

/** A building complex: its offers, its facts and each of its towers. */
export function BuildingDetails({ route }: ScreenProps<'BuildingDetails'>) {
  const { gardenId, cityCode, buildingId, type, roomKivDetail } = route.params;
  const garden = { cityCode, gardenId };
  // Requested together, so that the page waits only once.
  const statistics = orBlank(useRecord(APIS.getGardenBasicStatisticalInfo, { gardenId }));
  // The blank stands in for a null answer, so that the labels of the facts still appear.
  const profile = orBlank(useRecord(APIS.getGardenDetail, garden));
  // BuildingPictures looks for this same size in the addresses when it asks for larger ones, so
  // the two have to change together.
  const pictures = useRecord(APIS.queryGardenImageForAll, { ...garden, imgSize: '750x556' });
  // Without any towers, the tabs and the band above them are left out. If the query has a status,
  // a section without content of its own takes their place, just to show that status.
  const towers = useRecord(APIS.queryBuildingUnitByGardenId, garden);
  const shared = useSharedGarden(statistics.record, gardenId, roomKivDetail?.leaseTypeEnum);
  // The route's tower counts on the first render only; afterwards the tabs decide. A missing or
  // unknown id selects the first tower.
  const [tower, setTower] = useState(buildingId);

  // The page gets the statistics query with some parts replaced. If the statistics fail and the
  // profile has loaded, the record is the profile's and a status on the statistics sets the page's
  // failure to null, as BuildingSummary has the same query and shows it there.
  return (
    <DetailPage
      query={{
        ...statistics,
        // One of the two is enough to show the page. The other one shows its own loading or failure.
        record: statistics.record ?? profile.record,
        isLoading: statistics.isLoading || profile.isLoading,
        failure: statistics.status ? null : statistics.failure,
        retry: statistics.refreshAll,
      }}
      title="大厦详情"
      isTitleAlwaysShown
      actions={
        shared && [
          {
            label: '分享',
            icon: 'fenxiang',
            press: () => offerShare({ sharePageType: 'GARDEN', shareData: shared }),
          },
        ]
      }
      media={() => <BuildingPictures query={pictures} />}
      end={
        towers.record?.length
          ? () => (
              <BuildingUnitTabs
                towers={towers.record!}
                current={tower}
                onChange={setTower}
                cityCode={cityCode}
                gardenId={gardenId}
              />
            )
          : undefined
      }
    >
      {() => (
        <>
          <BuildingSummary query={statistics} gardenId={gardenId} type={type} />
          <BuildingProfile
            query={profile}
            onCopy={shared && (() => void openCopy({ sharePageType: 'GARDEN', shareData: shared }))}
          />
          {!!towers.status && (
            <DetailSection title="楼栋信息" query={towers}>
              {() => null}
            </DetailSection>
          )}
          {!!towers.record?.length && <View style={styles.band} />}
        </>
      )}
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  /** Separates the towers from the facts of the whole complex. */
  band: { height: 10, backgroundColor: colors.page },
});
