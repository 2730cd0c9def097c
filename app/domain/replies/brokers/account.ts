import type { PageResult } from '../../pages.ts';
import type { PersonRecord } from '../../persons/persons.ts';

/** A team as the server gives it; its leader is an area manager. */
export type TeamRecord = { teamId: string; teamName: string; teamLeaderName: string; parentOrgName: string };

/** Name and number of an identity card. */
export type IdCard = { name: string; num: string };

/** What the card of an invitation shows. */
type InvitationCode = { teamInvitationCodeUrl: string; teamName: string; parentOrgName: string };

/** What moved a broker's coins. */
type CoinStatement = {
  id: string;
  title: string;
  amount: number;
  createTime: string;
  balance: number;
};

export type AccountReplies = {
  /** The session id */
  '/login/login': string;
  '/login/logout': null;
  '/login/sendSmsCode': null;
  '/login/retrievePass': boolean;
  '/login/checkDeviceStatus': null;

  '/security/personal/pickPersonInfo': PersonRecord;
  '/security/personal/changePosition': PersonRecord;
  '/security/personal/updatePsw': boolean;
  '/security/personal/updateScanStatus': null;
  '/security/personal/scanLogin': null;
  '/security/im/userBindIM': { userId: string } | null;

  '/security/person/faceVerify/readIdCard': IdCard;
  '/security/person/faceVerify/submitRealName': null;
  /** `count` is the number of failures. */
  '/security/person/faceVerify/faceVerifyResult': { success: boolean; count: number };

  /** Nothing for a broker who never took a customer of the platform. */
  '/security/order/order/getOrderTakeDetail': { status: boolean } | null;
  '/security/order/order/changeOrderTakeStatus': null;
  '/security/order/order/canChangeCustomerType': boolean;

  '/security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId': { balanceSum: number } | null;
  '/security/rechargePlan/pageVcnStatementForKiv': PageResult<CoinStatement>;
  '/security/advice/saveAdvice': null;

  /** What the sister platform knows the broker's position by. */
  '/security/transaction/getTrizAuthCode': string;
  '/security/my/invitationRegister/queryTeamDetail': TeamRecord | null;
  '/security/my/invitationRegister/queryTeamList': TeamRecord[];
  '/security/my/invitationRegister/isPromotion': boolean;
  '/security/my/invitationRegister/queryMemberTypeList': { id: string; title: string }[];
  '/security/my/invitationRegister/createQrCode': InvitationCode | null;
};
