/*
 * Bundles the account features into one area with its opening state, answers, acts and sights. The
 * state made by open is what handlers find under office.account; saveAdvice, for example, appends
 * to office.account.advice. A new feature has to be added to open as well as to the joined lists
 * if it keeps state.
 */
import type { Area } from '../area.ts';
import type { Office } from '../office.ts';
import { joined } from '../tables/joined.ts';
import { coinAnswers } from './coins.ts';
import { feedbackAnswers, openFeedback } from './feedback.ts';
import { invitationAnswers, openInvitations } from './invitations.ts';
import { openOrderTaking, orderTakingActs, orderTakingAnswers } from './orderTaking.ts';
import { openPersons } from './persons.ts';
import { profileAnswers } from './profile.ts';
import { faceActs, faceAnswers, openFaceChecks } from './sign-in/faceCheck.ts';
import { passwordAnswers } from './sign-in/passwords.ts';
import { computerScreen, openScanCode, scanActs, scanAnswers } from './sign-in/scanSignIn.ts';
import { openSessions, sessionActs } from './sign-in/sessions.ts';
import { openApplications, signInActs, signInAnswers } from './sign-in/signIn.ts';
import { openMessages } from './sign-in/sms.ts';

/**
 * Flat on purpose of access: a feature's field sits directly on the account, so two features can't
 * use the same field name without one overwriting the other.
 */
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

/**
 * Typed by open itself, so the area's type follows the state that the features return.
 */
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
