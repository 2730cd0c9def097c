import { Dialog, DialogText } from './Dialog';
import { openSheet } from './openSheet';

type Alert = { title: string; message?: string; buttons: { text: string; style?: string }[] };

const kinds: Record<string, 'quiet' | 'danger'> = { cancel: 'quiet', destructive: 'danger' };

/** Browsers have no alert with several buttons. Returns the index of the pressed one. */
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
