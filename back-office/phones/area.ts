/*
 * Bundles what concerns phones into one area: its opening state, the replies to the app, the acts
 * that change it and a sight of the recorded usage. The handlers here reach the state through
 * `office.phones`.
 */
import { type Acts, type Answers, type Fields, Refusal } from '../answers.ts';
import type { Area } from '../area.ts';
import type { Office } from '../office.ts';
import { joined } from '../tables/joined.ts';
import { openUsage, usageAnswers } from './usage.ts';
import { openVersions, versionActs, versionAnswers } from './versions.ts';

/**
 * A function rather than a constant, so that each opening gets its own map and switches.
 */
const open = () => ({
  ...openVersions(),
  ...openUsage(),
  /** Where push messages for each broker go, by his id. */
  pushBindings: new Map<string, Fields>(),
  featureSwitches: {
    numberStatus: 'ENABLED',
    realStatus: 'ENABLED',
    imageStatus: 'ENABLED',
    roomStatus: 'ENABLED',
  },
});

const answers: Answers = {
  'POST /security/push/pushBind'({ office, person, body }) {
    if (!body.registrationId) throw new Refusal('E0001', '推送绑定失败');
    // One binding is kept per broker: binding again replaces the former one.
    office.phones.pushBindings.set(person.id, body);
  },
  'POST /security/push/appVersionUpdate': () => null,
  'POST /security/notify/notify/saveNotifyOpenTime': () => null,
  'GET /security/room/room/getParameterSwitch': ({ office }) => office.phones.featureSwitches,
};

const acts: Acts = {
  /** Turns looking up phone numbers on or off: `numberStatus` and `realStatus`, "ENABLED" or "DISABLED". */
  switchFeatures(office, switches) {
    // Merges by name: `{ roomStatus: 'DISABLED' }` leaves the other three switches alone.
    Object.assign(office.phones.featureSwitches, switches);
  },
};

export const phones: Area<typeof open> = {
  open,
  answers: joined(answers, versionAnswers, usageAnswers),
  acts: joined(acts, versionActs),
  sights: { usage: ({ phones }: Office) => phones.usage },
};
