/*
 * Offers an appeal or further evidence for a limited time after the office's decision. The kind
 * selects the texts, the length of the time and part of the form's params; the caller supplies the
 * rest of the params. The outer component turns the decision into an end moment, and the inner one
 * counts down to it, opens the form, or hides itself and announces a changed complaint when the
 * time is up.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { push } from '../../core/navigation/navigation';
import { NARROWNESS } from '../../core/theme/ScreenRatio';
import { colors, space, text } from '../../core/theme/theme';
import { momentOf } from '../../core/time/dates';
import { APPEAL_WINDOW, SUPPLEMENT_WINDOW } from '../../domain/complaints/complaints';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import type { ComplaintRoutes } from '../routes';
import { DayCountdownText } from './DayCountdownText';

type Opened = ComplaintRoutes['ApplicationForm'];

type Kind = {
  label: string;
  button: string;
  /** The time for it in ms, counted from the office's decision. */
  time: number;
  /**
   * The params that depend on the kind; the others come from `about`.
   */
  form: Pick<Opened, 'title' | 'complaintAppealStatus'>;
};

const appeal: Kind = {
  label: '申诉时限：',
  button: '申诉',
  time: APPEAL_WINDOW,
  form: { title: '发起申诉', complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE' },
};
/**
 * This status differs from that of an appeal, so wayOf chooses the kind of supplement by
 * `entrance`.
 */
const evidence: Kind = {
  label: '补充时限：',
  button: '补充证据',
  time: SUPPLEMENT_WINDOW,
  form: { title: '补充证据', complaintAppealStatus: 'APPEAL_LACK_OF_EVIDENCE' },
};
const kinds = { appeal, evidence };

type Props = {
  kind: keyof typeof kinds;
  decidedAt: number;
  /** What the statement is for. */
  about: Omit<Opened, 'title' | 'complaintAppealStatus'>;
  onOpen?: () => void;
};

/** A button for an appeal or for further evidence, with the time that is left for it. */
export const TimedStatement = ({ decidedAt, ...props }: Props) => {
  // Both parts are in ms: a decision at 1,000,000 with a window of 3,600,000 would end at
  // 4,600,000.
  const until = momentOf(decidedAt) + kinds[props.kind].time;
  // The key mounts a new Statement when the end moves. Otherwise `seconds` and `isOver` would keep
  // the values of the earlier end.
  return <Statement key={until} until={until} {...props} />;
};

function Statement({ kind, until, about, onOpen }: Omit<Props, 'decidedAt'> & { until: number }) {
  const { label, button, form } = kinds[kind];
  const [seconds] = useState(() => (until - Date.now()) / 1000);
  // A time that was over before mounting hides the button without announcing a change; only a
  // countdown that ends on the screen does that.
  const [isOver, setIsOver] = useState(seconds <= 0);
  if (isOver) return null;

  function open() {
    onOpen?.();
    // `form` is spread last, so the title and status of the kind win.
    push('ApplicationForm', { ...about, ...form });
  }
  function end() {
    setIsOver(true);
    recordChanged.complaint();
  }
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <DayCountdownText time={seconds} fontSize={text.medium * NARROWNESS} onEnd={end} />
      </View>
      <ThemedButton
        type="highlight"
        width={96.5}
        height={32}
        style={styles.button}
        fontStyle={styles.words}
        onPress={open}
      >
        {button}
      </ThemedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.large, padding: space.medium },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 80, marginRight: space.tiny, fontSize: text.normal * NARROWNESS, color: colors.faint },
  button: { alignSelf: 'center' },
  words: { fontSize: text.medium },
});
