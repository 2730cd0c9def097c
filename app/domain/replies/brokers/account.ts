import type { PageResult } from '../../pages.ts';
import type { PersonRecord } from '../../persons/persons.ts';
import type { Takes } from '../Takes.ts';

/** A team as the server gives it; its leader is an area manager. */
export type TeamRecord = { teamId: string; teamName: string; teamLeaderName: string; parentOrgName: string };

/** Name and number of an identity card. */
export type IdCard = { name: string; num: string };

/** `password` is a digest. The rest tells which phone asks. */
type Credentials = Record<'userName' | 'password', string> &
  Partial<Record<'imeiCode' | 'mobileType' | 'brandName' | 'systemVersion' | 'appVersion', string>>;

type Invitation = Partial<
  Record<'teamId' | 'teamName' | 'parentOrgName' | 'personId' | 'personName' | 'memberLevelId', string>
> & {
  /** The broker is to lead a new team. */
  promotion: boolean;
};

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
  '/login/login': Takes<Credentials, string>;
  '/login/logout': Takes<object, null>;
  '/login/sendSmsCode': Takes<{ phone: string }, null>;
  '/login/retrievePass': Takes<{ phone: string; code: string; password: string }, boolean>;
  /** `id` is the phone's. */
  '/login/checkDeviceStatus': Takes<{ id: string }, null>;

  '/security/personal/pickPersonInfo': Takes<object, PersonRecord>;
  '/security/personal/changePosition': Takes<{ id: string }, PersonRecord>;
  '/security/personal/updatePsw': Takes<{ oldPswMd5: string; newPswMd5: string }, boolean>;
  /** `id` is what the other device's code holds. */
  '/security/personal/updateScanStatus': Takes<{ id: string }, null>;
  '/security/personal/scanLogin': Takes<{ id: string }, null>;
  '/security/im/userBindIM': Takes<object, { userId: string } | null>;

  '/security/person/faceVerify/readIdCard': Takes<{ image: string; side: 'face' }, IdCard>;
  '/security/person/faceVerify/submitRealName': Takes<
    IdCard & { cardFrontUrl: string; cardBackUrl: string },
    null
  >;
  /** `count` is the number of failures. */
  '/security/person/faceVerify/faceVerifyResult': Takes<
    { orderNo: string | undefined },
    { success: boolean; count: number }
  >;

  /** Nothing for a broker who never took a customer of the platform. */
  '/security/order/order/getOrderTakeDetail': Takes<object, { status: boolean } | null>;
  '/security/order/order/changeOrderTakeStatus': Takes<{ status: boolean }, null>;
  '/security/order/order/canChangeCustomerType': Takes<object, boolean>;

  '/security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId': Takes<
    object,
    { balanceSum: number } | null
  >;
  '/security/rechargePlan/pageVcnStatementForKiv': Takes<object, PageResult<CoinStatement>>;
  '/security/advice/saveAdvice': Takes<{ adviceType: string; adviceContent: string; images: string[] }, null>;

  /** What the sister platform knows the broker's position by. */
  '/security/transaction/getTrizAuthCode': Takes<{ positionId?: string; orgId?: string }, string>;
  '/security/my/invitationRegister/queryTeamDetail': Takes<object, TeamRecord | null>;
  '/security/my/invitationRegister/queryTeamList': Takes<{ keyword: string }, TeamRecord[]>;
  '/security/my/invitationRegister/isPromotion': Takes<object, boolean>;
  '/security/my/invitationRegister/queryMemberTypeList': Takes<object, { id: string; title: string }[]>;
  '/security/my/invitationRegister/createQrCode': Takes<Invitation, InvitationCode | null>;
};
