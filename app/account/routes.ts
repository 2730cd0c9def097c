/*
 * Declares the account screens twice over: as a type with the parameters each one takes, and as a
 * table that tells how to load them. The table is typed by the first, so the two are kept in step.
 * `swipeBack` lists screens by name, and `needs` names parameters that must be there; optional
 * ones such as `teamId` and `reason` are left out of it.
 */
import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { TeamRecord } from '../domain/replies/brokers/account';

export type AccountRoutes = {
  Login: undefined;
  PrivacyAuthorization: undefined;
  FaceVerification: { status: string };
  ModifyCode: undefined;
  /**
   * The `| undefined` lets the screen be opened without any parameters, so it must read them with
   * `?.`.
   */
  FindCode: { phone?: string } | undefined;
  RegisterForm: undefined;
  userAgreement: undefined;
  PrivacyPolicy: undefined;
  InvitationForm: undefined;
  /**
   * Besides the fields of the asking side, among them the `event` that carries the answer, it
   * takes the team to mark as chosen.
   */
  SelectTeam: Asked<TeamRecord> & { teamId?: string };
  Setting: undefined;
  FeedbackForm: undefined;
  InvitePage: { authcode?: string } | undefined;
  ApplicationPage: { authcode?: string } | undefined;
  ScanCodeLogin: { id: string };
  /** `reason` is shown if nothing was scanned. Without it the code was invalid. */
  ScanCodeError: { status: string; reason?: string };
};

export const screens: Screens<AccountRoutes> = {
  load: {
    // The `require` stands inside a function, so a screen's module is loaded when that function is
    // first called and not with this table. Each path is written out, since the bundler resolves
    // only literal ones.
    Login: () => require('./Login').Login,
    PrivacyAuthorization: () => require('./PrivacyAuthorization').PrivacyAuthorization,
    FaceVerification: () => require('./face/FaceVerification').FaceVerification,
    ModifyCode: () => require('./ModifyCode').ModifyCode,
    FindCode: () => require('./FindCode').FindCode,
    RegisterForm: () => require('./RegisterForm').RegisterForm,
    userAgreement: () => require('./Agreements').UserAgreement,
    PrivacyPolicy: () => require('./Agreements').PrivacyPolicy,
    InvitationForm: () => require('./me/invitations/InvitationForm').InvitationForm,
    SelectTeam: () => require('./me/invitations/SelectTeam').SelectTeam,
    Setting: () => require('./me/Setting').Setting,
    FeedbackForm: () => require('./me/FeedbackForm').FeedbackForm,
    InvitePage: () => require('./me/invitations/InvitePage').InvitePage,
    ApplicationPage: () => require('./me/invitations/ApplicationPage').ApplicationPage,
    ScanCodeLogin: () => require('./scan/ScanCodeLogin').ScanCodeLogin,
    ScanCodeError: () => require('./scan/ScanCodeError').ScanCodeError,
  },
  swipeBack: [
    'ModifyCode',
    'FindCode',
    'RegisterForm',
    'userAgreement',
    'PrivacyPolicy',
    'InvitationForm',
    'SelectTeam',
    'Setting',
    'FeedbackForm',
    'InvitePage',
    'ApplicationPage',
  ],
  needs: {
    FaceVerification: { status: true },
    SelectTeam: { event: true },
    ScanCodeLogin: { id: true },
    ScanCodeError: { status: true },
  },
};
