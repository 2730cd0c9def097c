/*
 * Draws the detail page of one house, for rent or for sale depending on the route. The record
 * comes from useHouse, gets the lease type of the route put on it, and DetailPage then hands it to
 * the media, the footer and the sections. What the broker changes in the basic facts or the footer
 * goes back through query.change, while a change event of either lease calls query.refreshAll. The
 * footer and the lower sections sit inside NextFrame, and SectionsAhead calls hooks for them
 * without waiting for that.
 */
import { BuildingInfoSection } from '../../business/houses/building/BuildingInfoSection';
import { HouseBasicInfo } from '../../business/houses/detail/HouseBasicInfo';
import { HouseTitleBlock } from '../../business/houses/detail/HouseTitleBlock';
import { trackUnfolding } from '../../business/houses/detail/trackUnfolding';
import { summaryOf } from '../../business/houses/detail/titleFacts';
import { useHouse } from '../../business/houses/detail/useHouse';
import { FollowPreview } from '../../business/houses/follow-ups/FollowPreview';
import { followSource, useLatestFollows } from '../../business/houses/follow-ups/followSource';
import { leases } from '../../business/houses/leases';
import { SurroundingsMapSection } from '../../business/houses/surroundings/SurroundingsMapSection';
import { useNearbyBuildings } from '../../business/houses/surroundings/nearbyBuildings';
import { useHasOwnNote } from '../../business/notes/useHasOwnNote';
import { listChanged } from '../../business/recordChanged';
import { useAppEvent } from '../../core/events';
import { isIOS } from '../../core/native/platform';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { HouseLease } from '../../domain/houses/houses';
import { firstName } from '../../domain/houses/names';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { isPlatformHouse } from '../../domain/houses/roomStates';
import { DetailSection } from '../../widgets/details/DetailSection';
import { NextFrame } from '../../widgets/details/NextFrame';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useNewerThanList } from '../../widgets/details/useNewerThanList';
import { HouseMedia } from './HouseMedia';
import { InvalidApplicationPanel } from './InvalidApplicationPanel';
import { RoleInfoSection, useRoles } from './RoleInfoSection';
import { FOOTER_HEIGHT, HouseFooter } from './footer/HouseFooter';
import { HouseNoteSection } from './notes/HouseNoteSection';
import { useFirstNotes } from './notes/useFirstNotes';
import { EntrustCommitteeSection } from './sale/EntrustCommitteeSection';
import { useHouseCase } from './useHouseCase';
import { copyHouse } from './shareHouse';

/** What the lists show of a house. */
const listedOf = ({
  roomId,
  roomProcessStatusEnum,
  coveredArea,
  goodRoom,
  roomRentInfoModel,
}: RoomRecord) => ({
  roomId,
  roomProcessStatusEnum,
  coveredArea,
  goodRoom,
  price: roomRentInfoModel?.price,
});

/** Everything about one house for rent or for sale, and all that the broker can do with it. */
export function HouseDetails({ route }: ScreenProps<'HouseDetails' | 'SellHouseDetails'>) {
  // Two routes share this component. The type of the props allows just these two names, so
  // whatever isn't 'HouseDetails' is the page of a house for sale.
  const leaseTypeEnum: HouseLease = route.name === 'HouseDetails' ? 'RENT' : 'SALE';
  // With pageType 'myHouse' the footer also gets InvalidApplicationPanel above its bar. Otherwise
  // the value is only handed on, to copying, tracking and the map.
  const { roomId, pageType } = route.params;
  const query = useHouse(leaseTypeEnum, roomId);
  // The server may leave out the lease, on which nearly everything here depends.
  const record = query.record && { ...query.record, leaseTypeEnum };
  // The page also names the other side of the market, which may have closed.
  useAppEvent(leases.RENT.changed, query.refreshAll);
  useAppEvent(leases.SALE.changed, query.refreshAll);
  // Takes the record as useHouse gave it, without the added lease. That loses nothing, because
  // listedOf doesn't pick the lease.
  useNewerThanList(query.record, listedOf, listChanged.house);

  return (
    <DetailPage
      query={{ ...query, record }}
      title={firstName(record?.gardenName)}
      subtitle={record ? summaryOf(record) : ''}
      onTabPress={(tab) => {
        // The name must equal the tab that RoleInfoSection gives to its DetailSection. If only one
        // of the two is renamed, the visits are no longer tracked. Houses for sale aren't tracked
        // here.
        if (tab === '角色' && leaseTypeEnum === 'RENT') trackRoleVisit();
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
            onUnfold={() => trackUnfolding(pageType)}
          />
          <SectionsAhead house={house} />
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

/** Starts the requests of the lower sections while the top of the page is being drawn. */
function SectionsAhead({ house }: { house: RoomRecord }) {
  // The results are dropped here. The sections call such hooks again for themselves, as
  // RoleInfoSection does with useRoles and the footer with useHouseCase, so both places have to
  // pass the same house.
  useLatestFollows(followSource(house));
  useHasOwnNote(house);
  // Called for platform houses too, although the page leaves out their RoleInfoSection. useRoles
  // then passes false instead of parameters.
  useRoles(house);
  useHouseCase(house);
  // On iOS the hook gets false instead of the house. The call itself can't be made conditional,
  // because React needs the same hooks in the same order at each render.
  useNearbyBuildings(!isIOS && house);
  return null;
}

/** A tag shows the number of notes. */
function Title({ house }: { house: RoomRecord }) {
  // Until the notes are there, notes.record is undefined and so is the count, which the title can
  // tell from a count of 0.
  const notes = useFirstNotes(house);
  return <HouseTitleBlock house={house} noteCount={notes.record?.recordCount} />;
}

/**
 * May stand below the component that uses it, because it is first called on a tap, long after the
 * module has been evaluated.
 */
const trackRoleVisit = () =>
  sendBuryingPointAndSave('房源', '角色信息', '查看角色信息', { 导航类型: '角色信息' });
