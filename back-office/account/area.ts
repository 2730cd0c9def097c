import type { Area } from '../area.ts';
import type { Office } from '../office.ts';
import { joined } from '../tables/joined.ts';
import { coinAnswers } from './coins.ts';
import { faceActs, faceAnswers, openFaceChecks } from './faceCheck.ts';
import { feedbackAnswers, openFeedback } from './feedback.ts';
import { invitationAnswers, openInvitations } from './invitations.ts';
import { openOrderTaking, orderTakingActs, orderTakingAnswers } from './orderTaking.ts';
import { passwordAnswers } from './passwords.ts';
import { openPersons } from './persons.ts';
import { profileAnswers } from './profile.ts';
import { computerScreen, openScanCode, scanActs, scanAnswers } from './scanSignIn.ts';
import { openSessions, sessionActs } from './sessions.ts';
import { openApplications, signInActs, signInAnswers } from './signIn.ts';
import { openMessages } from './sms.ts';

const open = () => ({
  ...openPersons(),
  ...openSessions(),
  ...openApplications(),
  ...openMessages(),
  ...openFaceChecks(),
  ...openScanCode(),
  ...openOrderTaking(),
  ...openFeedback(),
  ...openInvitations(),
});

export const account: Area<typeof open> = {
  open,
  answers: joined(
    signInAnswers,
    passwordAnswers,
    profileAnswers,
    faceAnswers,
    scanAnswers,
    orderTakingAnswers,
    coinAnswers,
    feedbackAnswers,
    invitationAnswers,
  ),
  acts: joined(sessionActs, signInActs, faceActs, scanActs, orderTakingActs),
  sights: { sms: ({ account }: Office) => account.sms, computer: computerScreen },
};
