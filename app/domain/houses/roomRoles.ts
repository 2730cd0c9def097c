/** What a broker may be for a house. */
export const roomRoles = {
  EXPAND: '拓房人',
  APPOINT: '实勘人',
  ENTRUST: '委托人',
  KEY: '钥匙人',
  COMMITTEE: '委卖人',
};
export type RoomRoleType = keyof typeof roomRoles;

export type RoomRoleHolder = {
  roomRoleTypeEnum: RoomRoleType;
  name: string;
  positionName: string;
  /** Anything but "ENABLED": he has left the company. */
  status: string;
  parentOrgName: string | null;
  orgName: string | null;
  photoUrl: string | null;
  phone: string | null;
};
