/*
 * Takes in brokers' feedback and keeps it in the account's advice list.
 */
import { type Answers, Refusal } from '../answers.ts';

type Advice = { personId: string; adviceType: string; adviceContent: string; images: string[] };

export const openFeedback = () => ({ advice: [] as Advice[] });

export const feedbackAnswers: Answers = {
  'POST /security/advice/saveAdvice'({ office, person, body: { adviceType, adviceContent, images = [] } }) {
    // Empty text is refused like a missing field; images may be left out and become an empty list.
    if (!adviceType || !adviceContent) throw new Refusal('E0001', '请填写反馈类型和留言');
    office.account.advice.push({ personId: person.id, adviceType, adviceContent, images });
  },
};
