/** The screens of this folder, with their parameters. */
export type AccountRoutes = {
  Login: undefined;
  PrivacyAuthorization: undefined;
  FaceVerification: { status: string };
  ModifyCode: undefined;
  FindCode: { phone?: string } | undefined;
  RegisterForm: undefined;
  userAgreement: undefined;
  PrivacyPolicy: undefined;
  InvitationForm: undefined;
  SelectTeam: Record<string, unknown>;
  Setting: undefined;
  FeedbackForm: undefined;
  InvitePage: Record<string, unknown> | undefined;
  ApplicationPage: Record<string, unknown> | undefined;
  ScanCodeLogin: Record<string, unknown>;
  ScanCodeError: Record<string, unknown> | undefined;
};

const notBuilt = () => require('../start-up/NotBuilt').NotBuilt;

export const accountScreens = {
  Login: () => require('./Login').Login,
  PrivacyAuthorization: () => require('./PrivacyAuthorization').PrivacyAuthorization,
  FaceVerification: notBuilt,
  ModifyCode: notBuilt,
  FindCode: notBuilt,
  RegisterForm: notBuilt,
  userAgreement: () => require('./Agreements').UserAgreement,
  PrivacyPolicy: () => require('./Agreements').PrivacyPolicy,
  InvitationForm: notBuilt,
  SelectTeam: notBuilt,
  Setting: notBuilt,
  FeedbackForm: notBuilt,
  InvitePage: notBuilt,
  ApplicationPage: notBuilt,
  ScanCodeLogin: notBuilt,
  ScanCodeError: notBuilt,
};
