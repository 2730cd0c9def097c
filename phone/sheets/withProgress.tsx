import { StyleSheet, View } from 'react-native';

import { colors } from '../../app/core/theme/theme';
import { Dialog, DialogText } from './Dialog';
import { newSheet } from './openSheet';

type Work<Result> = (report: (percent: number) => void) => Promise<Result>;

/** Shows how far the work has come for as long as it lasts. */
export function withProgress<Result>(title: string, work: Work<Result>) {
  const sheet = newSheet();
  const report = (percent: number) => sheet.show(<ProgressDialog title={title} percent={percent} />);
  report(0);
  return work(report).finally(sheet.remove);
}

const ProgressDialog = ({ title, percent }: { title: string; percent: number }) => (
  <Dialog>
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
