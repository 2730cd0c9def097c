/*
 * Gathers the account features into four exports: the state they start with, the answers to
 * requests, the acts of testers and the sights they can look at. Each feature brings its own
 * pieces, and this code only merges them by spreading.
 */
import type { Acts, Answers } from '../answers.ts';
import type { Office } from '../office.ts';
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

/**
 * The fields land side by side in one object, so their names must differ between features: a later
 * spread silently replaces an earlier field.
 */
export const openAccounts = () => ({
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
 * Keys are method and path, and here too the last one wins if two features claim the same request.
 */
export const accountAnswers: Answers = {
  ...signInAnswers,
  ...passwordAnswers,
  ...profileAnswers,
  ...faceAnswers,
  ...scanAnswers,
  ...orderTakingAnswers,
  ...coinAnswers,
  ...feedbackAnswers,
  ...invitationAnswers,
};

export const accountActs: Acts = {
  ...sessionActs,
  ...signInActs,
  ...faceActs,
  ...scanActs,
  ...orderTakingActs,
};

export const accountSights = {
  sms: ({ sms }: Office) => sms,
  computer: computerScreen,
};
