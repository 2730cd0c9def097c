/** Roles that brokers can have for a house. */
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
  /** If it isn't "ENABLED", he has left the company. */
  status: string;
  parentOrgName: string | null;
  orgName: string | null;
  photoUrl: string | null;
  phone: string | null;
};
