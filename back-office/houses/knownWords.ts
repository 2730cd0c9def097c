import { Refusal } from '../answers.ts';
import { hasEntry } from '../tables/entries.ts';
import { labels } from './labels.ts';

const refuse = (field: string) => new Refusal('E0001', `提交的信息有误（${field}），请检查后重试`);

/** Refuses a form with a word that no list offers for its field, say a decoration that doesn't exist. */
export function needKnownWords(form: object) {
  for (const [field, value] of Object.entries(form))
    for (const one of [value].flat()) {
      if (one && typeof one === 'object') needKnownWords(one);
      else if (one && hasEntry(labels, field) && !hasEntry(labels[field], one)) throw refuse(field);
    }
}

export function needState(states: readonly string[], state: string) {
  if (!states.includes(state)) throw refuse('roomStatusEnum');
}
