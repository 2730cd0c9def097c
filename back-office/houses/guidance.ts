import type { Answers } from '../answers.ts';

/** Which first-use guides brokers have seen, as person id and kind of guide. */
export const openGuidance = () => ({ guidesSeen: new Set<string>() });

export const guidanceAnswers: Answers = {
  'GET /security/guidanceRecord/getGuidanceRecordByPersonId': ({ office, person, query }) =>
    !office.houses.guidesSeen.has(`${person.id} ${query.guidanceType}`),
  'POST /security/guidanceRecord/insertGuidanceRecord'({ office, person, body }) {
    office.houses.guidesSeen.add(`${person.id} ${body.guidanceType}`);
    return true;
  },
};
