/** A position that the broker can switch to. The request to do so sends its `id`. */
export type PositionLink = {
  id: string;
  positionId: string;
  positionName: string;
  orgId: string;
  orgName: string;
};

/** The signed-in broker. */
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
  /** The long numbers of the broker's team and of his city's company, as in `OrgNode`. */
  orgLongNumber: string;
  cityCompanyLongNumber: string;
  cityCode: string;
  addPositionLinkModelList: readonly PositionLink[];
  currentAuthMap: readonly string[];
  verifySwitch: boolean;
  /** Whether he has bought lead packages. */
  buyCustomerOrder: boolean;
};
