/*
 * Gives buttons to screens that can't be reached elsewhere and shows two collected buildings as
 * cards. The keys passed to `Openers` name the entries and the functions do the navigating, mostly
 * through `push` with the parameters that select a variant.
 */
import { push } from '../../core/navigation/navigation';
import { openPicker } from '../../core/navigation/openPicker';
import { GardenCollectCard } from '../../older-house-lists/rows/GardenCollectCard';
import { openHouseSearch } from '../../older-house-lists/search/openHouseSearch';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/**
 * A full record, in contrast to the second card below, which has only an id and a name. `distance`
 * is JSON inside a string, not an object, so it must stay valid JSON text. `as const` keeps the
 * rent type a literal.
 */
const centre = {
  gardenId: '1001',
  businessCenterId: 'C1001',
  businessCenterName: '云澜国际中心商务中心',
  roomRentTypeEnum: 'BUSINESS_AREA',
  gardenName: '云澜国际中心',
  regionName: '福田区',
  businessAreaName: '福田中心区',
  roomAmount: 6,
  minUnitRent: 1500,
  maxUnitRent: 2300,
  minCoveredArea: 45,
  maxCoveredArea: 320,
  distance: '{"uid":"308","name":"会展中心"}',
} as const;

/** Opens the older house lists, which no other screen opens. */
export const OlderListSamples = ({ title }: SamplesProps) => (
  <Samples title={title}>
    <Sample name="没有其他入口的页面">
      <Openers
        of={{
          RentGardenTabs: () => push('RentGardenTabs'),
          SellListTabs: () => push('SellListTabs'),
          'GardenList 房源': () => push('GardenList', { roomRentPageTypeEnum: 'HOUSE' }),
          'GardenList 商务中心': () => push('GardenList', { roomRentPageTypeEnum: 'BUSINESS_AREA' }),
          'GardenList 我的': () => push('GardenList', { roomRentPageTypeEnum: 'myHouse' }),
          // Shares the parameter name with the `GardenList` entries, but passes a value that none
          // of them uses.
          HouseList: () => push('HouseList', { roomRentPageTypeEnum: 'myMaintain' }),
          RentList: () => push('RentList'),
          SellList: () => push('SellList'),
          // Goes through a helper instead of `push`, with the lease, the page type and the use as
          // one object.
          SellHouseSearch: () =>
            openHouseSearch(
              { lease: 'SALE', pageType: 'HOUSE', use: 'BUILDING' },
              'sellHoseData',
              'SellHouseSearch',
            ),
          // Opened as a picker, which takes a callback for the answer. The empty function drops
          // the choice, as nothing here needs it.
          HouseSearch: () => openPicker('HouseSearch', { pageType: 'HOME' }, () => {}),
        }}
      />
    </Sample>
    <Sample name="楼盘和商务中心" margin={-10}>
      <GardenCollectCard item={centre} />
      <GardenCollectCard item={{ gardenId: '1002', gardenName: '砚山金融大厦，砚山大厦' }} />
    </Sample>
  </Samples>
);
