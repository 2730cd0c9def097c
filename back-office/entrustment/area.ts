import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { committeeActs, committeeAnswers } from './contracts/committees.ts';
import { entrustActs, entrustAnswers } from './contracts/entrustments.ts';
import { openEntrustment } from './opening.ts';
import { proofActs, proofAnswers } from './verification/proofs.ts';
import { smsCodeActs, smsCodeAnswers } from './verification/smsCodes.ts';

/** Contracts between owners and brokers, and proofs that a house exists. */
export const entrustment: Area<typeof openEntrustment> = {
  open: openEntrustment,
  answers: joined(entrustAnswers, committeeAnswers, smsCodeAnswers, proofAnswers),
  acts: joined(entrustActs, committeeActs, smsCodeActs, proofActs),
};
