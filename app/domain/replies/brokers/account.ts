import type { PageResult } from '../../pages.ts';
import type { PersonRecord } from '../../persons/persons.ts';
import type { Takes } from '../Takes.ts';

export type TeamRecord = { teamId: string; teamName: string; teamLeaderName: string; parentOrgName: string };

/** The name and number on an identity card. */
export type IdCard = { name: string; num: string };

/** `password` is a digest. The other fields describe the phone. */
type Credentials = Record<'userName' | 'password', string> &
  Partial<Record<'imeiCode' | 'mobileType' | 'brandName' | 'systemVersion' | 'appVersion', string>>;

type Invitation = Partial<
  Record<'teamId' | 'teamName' | 'parentOrgName' | 'personId' | 'personName' | 'memberLevelId', string>
> & {
  /** The invited person is to lead a new team. */
  promotion: boolean;
};

type InvitationCode = { teamInvitationCodeUrl: string; teamName: string; parentOrgName: string };

/** A reason why a broker gained or lost coins. */
type CoinStatement = {
  id: string;
  title: string;
  amount: number;
  createTime: string;
  balance: number;
};

export type AccountReplies = {
  /** Answers the session id. */
  '/login/login': Takes<Credentials, string>;
  '/login/logout': Takes<object, null>;
  '/login/sendSmsCode': Takes<{ phone: string }, null>;
  '/login/retrievePass': Takes<{ phone: string; code: string; password: string }, boolean>;
  /** `id` is that of the phone. */
  '/login/checkDeviceStatus': Takes<{ id: string }, null>;

  '/security/personal/pickPersonInfo': Takes<object, PersonRecord>;
  '/security/personal/changePosition': Takes<{ id: string }, PersonRecord>;
  '/security/personal/updatePsw': Takes<{ oldPswMd5: string; newPswMd5: string }, boolean>;
  /** `id` comes from the QR code on the computer. */
  '/security/personal/updateScanStatus': Takes<{ id: string }, null>;
  '/security/personal/scanLogin': Takes<{ id: string }, null>;
  '/security/im/userBindIM': Takes<object, { userId: string } | null>;

  '/security/person/faceVerify/readIdCard': Takes<{ image: string; side: 'face' }, IdCard>;
  '/security/person/faceVerify/submitRealName': Takes<
    IdCard & { cardFrontUrl: string; cardBackUrl: string },
    null
  >;
  /** `count` is how often the check has failed. */
  '/security/person/faceVerify/faceVerifyResult': Takes<
    { orderNo: string | undefined },
    { success: boolean; count: number }
  >;

  /** Null if the broker has never taken customers of the platform. */
  '/security/order/order/getOrderTakeDetail': Takes<object, { status: boolean } | null>;
  '/security/order/order/changeOrderTakeStatus': Takes<{ status: boolean }, null>;
  '/security/order/order/canChangeCustomerType': Takes<object, boolean>;

  '/security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId': Takes<
    object,
    { balanceSum: number } | null
  >;
  '/security/rechargePlan/pageVcnStatementForKiv': Takes<object, PageResult<CoinStatement>>;
  '/security/advice/saveAdvice': Takes<{ adviceType: string; adviceContent: string; images: string[] }, null>;

  /** The code by which the sister platform recognises the broker's position. */
  '/security/transaction/getTrizAuthCode': Takes<{ positionId?: string; orgId?: string }, string>;
  '/security/my/invitationRegister/queryTeamDetail': Takes<object, TeamRecord | null>;
  '/security/my/invitationRegister/queryTeamList': Takes<{ keyword: string }, TeamRecord[]>;
  '/security/my/invitationRegister/isPromotion': Takes<object, boolean>;
  '/security/my/invitationRegister/queryMemberTypeList': Takes<object, { id: string; title: string }[]>;
  '/security/my/invitationRegister/createQrCode': Takes<Invitation, InvitationCode | null>;
};
