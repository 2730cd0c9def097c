import { Dialog, DialogText } from './Dialog';
import { openSheet } from './openSheet';

type Alert = { title: string; message?: string; buttons: { text: string; style?: string }[] };

const kinds: Record<string, 'quiet' | 'danger'> = { cancel: 'quiet', destructive: 'danger' };

/** The phone's alert, for browsers that have none. Answers the position of the pressed button. */
export const systemAlert = ({ title, message, buttons }: Alert) =>
  openSheet<number>(({ answer }) => (
    <Dialog
      title={title}
      buttons={buttons.map(({ text, style = '' }, index) => ({
        label: text,
        kind: kinds[style],
        onPress: () => answer(index),
      }))}
    >
      {!!message && <DialogText>{message}</DialogText>}
    </Dialog>
  ));
