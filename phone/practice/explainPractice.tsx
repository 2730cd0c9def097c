import { Dialog, DialogText } from '../sheets/Dialog';
import { openSheet } from '../sheets/openSheet';

/** Explains what a phone would do now. The promise settles when the broker has closed it. */
export const explainPractice = (title: string, lines: string[]) =>
  openSheet<void>(({ answer }) => (
    <Dialog isPractice title={title} buttons={[{ label: '知道了', onPress: answer }]} onBack={answer}>
      {lines.map((line) => (
        <DialogText key={line}>{line}</DialogText>
      ))}
    </Dialog>
  ));
