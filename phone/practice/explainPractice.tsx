import { Dialog, DialogText } from '../sheets/Dialog';
import { openSheet } from '../sheets/openSheet';

/** Says what a phone would do now and waits until that is read. */
export const explainPractice = (title: string, lines: string[]) =>
  openSheet<void>(({ answer }) => (
    <Dialog isPractice title={title} buttons={[{ label: '知道了', onPress: answer }]} onBack={answer}>
      {lines.map((line) => (
        <DialogText key={line}>{line}</DialogText>
      ))}
    </Dialog>
  ));
