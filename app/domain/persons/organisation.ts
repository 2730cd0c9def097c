/** A unit of the company, with the units below it. */
export type OrgNode = {
  id: string;
  name: string;
  /** Begins with the long numbers of all units above. */
  longNumber: string;
  children?: readonly OrgNode[] | null;
};

export type AddressBookPerson = {
  id: string;
  personId: string;
  name: string;
  /** The staff number */
  number: string;
  sexDesc?: string | null;
  orgName: string;
  positionName: string;
};
