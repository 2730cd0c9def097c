/** One of the positions that a broker may take; `id` is what the change is asked for with. */
export type PositionLink = {
  id: string;
  positionId: string;
  positionName: string;
  orgId: string;
  orgName: string;
};

/** The signed-in broker as the server sends it. */
export type PersonRecord = {
  id: string;
  name: string;
  phone: string;
  cardId: string;
  shortId: string;
  photoUrl: string;
  squarePhotoUrl: string;
  positionId: string;
  positionLinkId: string;
  positionName: string;
  orgId: string;
  orgName: string;
  parentOrgName: string;
  /** Where the broker works, and the company of his city, in the tree of the company's units */
  orgLongNumber: string;
  cityCompanyLongNumber: string;
  cityCode: string;
  addPositionLinkModelList: readonly PositionLink[];
  currentAuthMap: readonly string[];
  verifySwitch: boolean;
  /** Has bought lead packages */
  buyCustomerOrder: boolean;
};
