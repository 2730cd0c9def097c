import { Text, View } from 'react-native';

import { FormStyles } from '../FormStyles';

type Props = {
  steps: readonly string[];
  current: number;
  /** Highlights the finished steps, too. */
  isProgress?: boolean;
};

/** The numbered steps of a long form. */
export function StepBar({ steps, current, isProgress }: Props) {
  // The line goes from the middle of the first step to that of the last.
  const edge = `${50 / steps.length}%` as const;
  return (
    <View role="list" style={FormStyles.stepContent}>
      <View style={[FormStyles.stepLine, { left: edge, right: edge }]} />
      {steps.map((name, index) => {
        const isCurrent = index === current;
        const isLit = isCurrent || (isProgress && index < current);
        return (
          <View key={name} role="listitem" aria-current={isCurrent && 'step'} style={FormStyles.stepItem}>
            <View style={[FormStyles.stepItemTop, isLit && FormStyles.currentStep]}>
              <Text style={[FormStyles.stepItemTopText, isLit && FormStyles.currentStepText]}>
                {index + 1}
              </Text>
            </View>
            <Text style={[FormStyles.stepItemText, isLit && FormStyles.currentStepItemText]}>{name}</Text>
          </View>
        );
      })}
    </View>
  );
}
