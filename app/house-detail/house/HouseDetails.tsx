import { BuildingInfoSection } from '../../business/houses/building/BuildingInfoSection';
import { HouseBasicInfo } from '../../business/houses/detail/HouseBasicInfo';
import { HouseTitleBlock } from '../../business/houses/detail/HouseTitleBlock';
import { recordUnfolding } from '../../business/houses/detail/recordUnfolding';
import { noteFields } from '../../business/houses/detail/sectionQuestions';
import { summaryOf } from '../../business/houses/detail/titleFacts';
import { useHouse } from '../../business/houses/detail/useHouse';
import { FollowPreview } from '../../business/houses/follow-ups/FollowPreview';
import { leases } from '../../business/houses/leases';
import { SurroundingsMapSection } from '../../business/houses/surroundings/SurroundingsMapSection';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { HouseLease } from '../../domain/houses/houses';
import { firstName } from '../../domain/houses/names';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { isPlatformHouse } from '../../domain/houses/roomStates';
import { DetailSection } from '../../widgets/details/DetailSection';
import { NextFrame } from '../../widgets/details/NextFrame';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { FOOTER_HEIGHT, HouseFooter } from './footer/HouseFooter';
import { HouseMedia } from './HouseMedia';
import { InvalidApplicationPanel } from './InvalidApplicationPanel';
import { HouseNoteSection } from './notes/HouseNoteSection';
import { RoleInfoSection } from './RoleInfoSection';
import { EntrustCommitteeSection } from './sale/EntrustCommitteeSection';
import { copyHouse } from './shareHouse';

/** Everything about one house for rent or for sale, and all that the broker can do with it. */
export function HouseDetails({ route }: ScreenProps<'HouseDetails' | 'SellHouseDetails'>) {
  const leaseTypeEnum: HouseLease = route.name === 'HouseDetails' ? 'RENT' : 'SALE';
  const { roomId, pageType } = route.params;
  const query = useHouse(leaseTypeEnum, roomId);
  // Nearly everything on the page depends on the lease, also where the server leaves it out.
  const record = query.record && { ...query.record, leaseTypeEnum };
  useAppEvent(leases[leaseTypeEnum].changed, query.refreshAll);

  return (
    <DetailPage
      query={{ ...query, record }}
      title={firstName(record?.gardenName)}
      subtitle={record ? summaryOf(record) : ''}
      onTabPress={(tab) => {
        if (tab === '角色' && leaseTypeEnum === 'RENT') recordRoleVisit();
      }}
      media={(house) => <HouseMedia house={house} />}
      footer={(house) => (
        <>
          {pageType === 'myHouse' && <InvalidApplicationPanel house={house} />}
          <NextFrame height={FOOTER_HEIGHT}>
            <HouseFooter house={house} onChange={query.change} />
          </NextFrame>
        </>
      )}
    >
      {(house) => (
        <>
          <DetailSection tab="房源">
            <Title house={house} />
          </DetailSection>
          <HouseBasicInfo
            house={house}
            onLook={query.change}
            onCopy={() => copyHouse(house, pageType)}
            onUnfold={() => recordUnfolding(pageType)}
          />
          <NextFrame>
            <FollowPreview followed={house} />
            <HouseNoteSection house={house} />
            {leaseTypeEnum === 'SALE' && <EntrustCommitteeSection house={house} />}
            {!isPlatformHouse(house) && <RoleInfoSection house={house} />}
            <BuildingInfoSection roomKivDetail={house} hasMore />
            <SurroundingsMapSection roomKivDetail={house} pageType={pageType} />
          </NextFrame>
        </>
      )}
    </DetailPage>
  );
}

/** One of its tags says that there are notes. */
function Title({ house }: { house: RoomRecord }) {
  const notes = useRecord(APIS.pageNoteList, noteFields(house));
  return <HouseTitleBlock house={house} noteCount={notes.record?.recordCount} />;
}

const recordRoleVisit = () =>
  void sendBuryingPointAndSave('房源', '角色信息', '查看角色信息', { 导航类型: '角色信息' });
