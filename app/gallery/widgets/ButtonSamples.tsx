/*
 * Shows ThemedButton in a row for each kind, as it is, loading and disabled, followed by samples
 * of free content, of sizes and of RoundButton. It keeps no state, and the presses do nothing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { RoundButton } from '../../widgets/buttons/RoundButton';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Sample, Samples, type SamplesProps } from '../Samples';

/**
 * `as const` keeps the literal types that the type prop needs; a plain string[] would not be
 * accepted. The names are React keys too, so they must stay unique. The kind 'view' has its own
 * sample below, because it wraps content other than a label.
 */
const kinds = ['highlight', 'primary', 'default', 'vacuity', 'text', 'disabled'] as const;

export const ButtonSamples = ({ title }: SamplesProps) => (
  <Samples title={title}>
    {kinds.map((kind) => (
      <Sample key={kind} name={kind}>
        <View style={styles.row}>
          <ThemedButton type={kind} width="31%">
            保存
          </ThemedButton>
          <ThemedButton type={kind} width="31%" loading>
            保存
          </ThemedButton>
          <ThemedButton type={kind} width="31%" disabled>
            保存
          </ThemedButton>
        </View>
      </Sample>
    ))}
    <Sample name="view">
      <ThemedButton type="view">
        <Text>任何内容都可以点按</Text>
      </ThemedButton>
    </Sample>
    <Sample name="radius · width · height">
      <ThemedButton type="highlight" width="100%" radius>
        提交
      </ThemedButton>
      <ThemedButton type="primary" width="auto" height={28} style={styles.tight}>
        宽度随文字
      </ThemedButton>
    </Sample>
    <Sample name="RoundButton">
      <View style={styles.round}>
        <RoundButton icon="ditu" label="地图" onPress={() => {}} />
        <RoundButton icon="tuofang" label="拓房" onPress={() => {}} />
      </View>
    </Sample>
  </Samples>
);

/**
 * Three buttons of 31% fill 93% of a row, and space-between splits the remaining 7% into two gaps
 * of 3.5%.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  round: { flexDirection: 'row', gap: 15 },
  tight: { paddingHorizontal: 12 },
});
