/*
 * Gathers the state, replies and acts for push messages, notices and feature switches, and adds
 * those for usage and versions. The handlers written here use fields on the office itself, so a
 * switch changed by an act shows in the next reply.
 */
import { type Acts, type Answers, type Fields, Refusal } from '../answers.ts';
import type { Office } from '../office.ts';
import { openUsage, usageAnswers } from './usage.ts';
import { openVersions, versionActs, versionAnswers } from './versions.ts';

/**
 * Each call makes new objects, so two offices don't share bindings or switches.
 */
export const openPhones = () => ({
  ...openVersions(),
  ...openUsage(),
  /** Where each broker's notices go, by person id. */
  pushBindings: new Map<string, Fields>(),
  featureSwitches: { numberStatus: 'ENABLED', realStatus: 'ENABLED' },
  unreadNotices: 3,
});

export const phoneAnswers: Answers = {
  ...versionAnswers,
  ...usageAnswers,

  'POST /security/push/pushBind'({ office, person, body }) {
    // Refuses before storing, so an earlier binding stays.
    if (!body.registrationId) throw new Refusal('E0001', '推送绑定失败');
    office.pushBindings.set(person.id, body);
  },
  'POST /security/push/appVersionUpdate': () => null,
  'POST /security/notify/notify/saveNotifyOpenTime': () => null,
  'GET /security/notify/notify/allNotifyUnReadCount': ({ office }) => office.unreadNotices,
  'GET /security/room/room/getParameterSwitch': ({ office }) => office.featureSwitches,
};

export const phoneActs: Acts = {
  ...versionActs,
  /** Turns the look-up of numbers on and off: `numberStatus` and `realStatus`, "ENABLED" or "DISABLED". */
  switchFeatures(office, switches) {
    // Switches that aren't named keep their value.
    Object.assign(office.featureSwitches, switches);
  },
};

export const phoneSights = { usage: ({ usage }: Office) => usage };
