/** A unit of the company with those under it. */
export type OrgNode = {
  id: string;
  name: string;
  /** Begins with the long numbers of the units above. */
  longNumber: string;
  children?: readonly OrgNode[] | null;
};

/** A colleague as the address book shows him. */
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
