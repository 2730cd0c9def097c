/** Buildings carry their other names after a comma. */
export const firstName = (names?: string | null) => String(names ?? '').split(/[,，]/)[0];

/** "8层,9层" */
export const floorNames = (floors?: readonly { name?: string | null }[] | null) =>
  floors
    ?.map(({ name }) => name)
    .filter(Boolean)
    .join();

type Named = {
  gardenName?: string | null;
  /** `BUSINESS_AREA` for a part of a business centre. */
  roomRentTypeEnum?: string | null;
  businessCenterName?: string | null;
};

/** What stands above a house: its building, after the business centre of which it is a part. */
export function houseName({ gardenName, roomRentTypeEnum, businessCenterName }: Named) {
  const name = firstName(gardenName);
  return roomRentTypeEnum === 'BUSINESS_AREA' ? `${businessCenterName ?? ''}(${name})` : name;
}
