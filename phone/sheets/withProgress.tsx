/*
 * Runs a piece of work behind a dialog with a progress bar and a cancel button. The bar moves when
 * the work calls report, which redraws the same sheet. Cancelling only aborts the signal: the
 * dialog stays until the work's promise settles, so the work has to heed the signal.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '../../app/core/theme/theme';
import { app } from '../app';
import { Dialog, DialogText } from './Dialog';

/**
 * The percentage is neither rounded nor limited: 42 is shown as 42% and fills 42% of the track.
 */
type Work<Result> = (progress: { report: (percent: number) => void; signal: AbortSignal }) => Promise<Result>;

/** Shows the progress of `work` until it ends. The signal aborts if the broker cancels. */
export function withProgress<Result>(title: string, work: Work<Result>) {
  const end = new AbortController();
  const cancel = () => end.abort();
  const dialog = (percent: number) => <ProgressDialog title={title} percent={percent} onCancel={cancel} />;
  const sheet = app.drawAbove(dialog(0));
  const report = (percent: number) => sheet.redraw(dialog(percent));
  // The caller gets the work's own result or error. The work has to fail by rejecting, as async
  // functions do, because the dialog is removed only through its promise.
  return work({ report, signal: end.signal }).finally(sheet.remove);
}

type Props = { title: string; percent: number; onCancel: () => void };

const ProgressDialog = ({ title, percent, onCancel }: Props) => (
  <Dialog isSudden buttons={[{ label: '取消', kind: 'quiet', onPress: onCancel }]} onBack={onCancel}>
    <DialogText>{title + percent + '%，请耐心等待...'}</DialogText>
    <View role="progressbar" aria-valuenow={percent} style={styles.track}>
      <View style={[styles.done, { width: `${percent}%` }]} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  track: {
    alignSelf: 'stretch',
    height: 8,
    marginTop: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.line,
  },
  done: { height: 8, backgroundColor: colors.active },
});
