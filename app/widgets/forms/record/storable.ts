import { isSecret } from '../../../core/secrets';
import { type Edits, namesOf, pick, type Shape, unitsOf } from './edits';
import type { Kept } from './Kept';

/**
 * What of a form may lie on the phone. What he has entered together with a secret is left out with it: a restored type of
 * key would stand beside the text of the old key.
 */
export function storable<Form extends object>(kept: Kept<Form>, shape: Shape<Form>): Kept<Form> {
  const isFilledSecret = (name: keyof Form, to: Partial<Form>) => isSecret(String(name)) && !!to[name];
  const hiddenIn = ({ to }: Edits<Form>) =>
    unitsOf(to as Form, shape)
      .filter((unit) => unit.some((name) => isFilledSecret(name, to)))
      .flat();

  function open<Changes extends Edits<Form>>(changes: Changes): Changes {
    const hidden = hiddenIn(changes);
    const isShown = (name: keyof Form) => !hidden.includes(name);
    const shown = (part: Partial<Form>) => pick(part as Form, namesOf(part).filter(isShown));
    return { ...changes, from: shown(changes.from), to: shown(changes.to) };
  }

  const { sent, change, unheard } = kept;
  const content: Kept<Form> = {
    ...open(kept),
    ...(sent && { sent: open(sent) }),
    ...(change && { change: open(change) }),
    ...(unheard && { unheard: unheard.map(open) }),
    isPartial: kept.isPartial || [kept, sent].some((changes) => changes && hiddenIn(changes).length > 0),
  };
  return JSON.parse(JSON.stringify(content, withoutSecrets));
}

/** A field that was emptied is stored, too. */
const withoutSecrets = (field: string, value: unknown) =>
  isSecret(field) && value ? undefined : (value ?? null);
