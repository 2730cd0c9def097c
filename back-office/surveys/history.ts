/*
 * Handles surveys from before that still await a decision on the house itself, marked by
 * NON_CONFIRM. The detail shows the photos and video only while that mark stands, and deciding
 * replaces it, so both answers depend on confirmAppoint.
 */
import { type Answers, type Posted, Refusal, withRight } from '../answers.ts';
import { notSurveyed } from '../houses/stock/photos.ts';
import { houseToRead } from '../houses/whose.ts';
import { houseToSurvey } from './whose.ts';

/** Confirms or drops a survey without a broker. Whoever confirms it becomes the house's surveyor. */
function decide(ask: Posted<'/security/room/room/confirmRoomAppoint'>) {
  const house = houseToSurvey(ask, ask.body.id);
  // A house can be decided on once. A second request finds another value here and is refused
  // before it changes the surveyor or the photos.
  if (house.confirmAppoint !== 'NON_CONFIRM') throw new Refusal('E0001', '该历史实勘已处理');
  const { confirmAppointEnum } = ask.body;
  if (confirmAppointEnum === 'CONFIRM_EFFECTIVE') {
    Object.assign(house, { roomSurveyStatusEnum: 'END_SURVEY', appointOperatorId: ask.person.id });
  } else Object.assign(house, notSurveyed, { imgUrl: '', hasVideo: false });
  // Replacing NON_CONFIRM closes the matter: the detail answers null from now on.
  house.confirmAppoint = confirmAppointEnum;
  return true;
}

export const historyAnswers: Answers = {
  'GET /security/appoint/getHistoryAppointDetail'(ask) {
    const { confirmAppoint, photos, video } = houseToRead(ask, ask.query.id);
    return confirmAppoint === 'NON_CONFIRM' ? { appointImageModel: photos, appointVideoModel: video } : null;
  },
  'POST /security/room/room/confirmRoomAppoint': withRight('KIV_EDIT_APPOINT', decide),
};
