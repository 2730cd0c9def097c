/** A building may have further names after a comma. */
export const firstName = (names?: string | null) => String(names ?? '').split(/[,，]/)[0];

/** As in "8层,9层". */
export const floorNames = (floors?: readonly { name?: string | null }[] | null) =>
  (floors ?? [])
    .map(({ name }) => name)
    .filter(Boolean)
    .join();

type Named = {
  gardenName?: string | null;
  /** `BUSINESS_AREA` if the house is part of a business centre. */
  roomRentTypeEnum?: string | null;
  businessCenterName?: string | null;
};

/** The title of a house: its building, and before that its business centre, if it is part of one. */
export function houseName({ gardenName, roomRentTypeEnum, businessCenterName }: Named) {
  const name = firstName(gardenName);
  return roomRentTypeEnum === 'BUSINESS_AREA' ? `${businessCenterName ?? ''}(${name})` : name;
}
