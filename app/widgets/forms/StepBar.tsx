/*
 * Draws a dashed line and, after it and therefore on top, one equally wide column per step with
 * its number and name.
 */
import { Text, View } from 'react-native';

import { FormStyles } from './FormStyles';

/**
 * `current` counts from 0, the circles from 1. The names serve as keys, so they must differ.
 */
type Props = { steps: readonly string[]; current: number };

/** The numbered steps of a long form. */
export function StepBar({ steps, current }: Props) {
  // The middle of the first and the last step.
  const edge = `${50 / steps.length}%` as const;
  return (
    <View role="list" style={FormStyles.stepContent}>
      <View style={[FormStyles.stepLine, { left: edge, right: edge }]} />
      {steps.map((name, index) => {
        // Earlier steps look the same as later ones; just this one is coloured.
        const isCurrent = index === current;
        return (
          <View key={name} role="listitem" aria-current={isCurrent && 'step'} style={FormStyles.stepItem}>
            <View style={[FormStyles.stepItemTop, isCurrent && FormStyles.currentStep]}>
              <Text style={[FormStyles.stepItemTopText, isCurrent && FormStyles.currentStepText]}>
                {index + 1}
              </Text>
            </View>
            <Text style={[FormStyles.stepItemText, isCurrent && FormStyles.currentStepItemText]}>{name}</Text>
          </View>
        );
      })}
    </View>
  );
}
