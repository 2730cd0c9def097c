import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';

import { ThemedButton } from '../buttons/ThemedButton';
import { LoadingOverlay } from '../dialogs/LoadingOverlay';
import { Page } from '../page/Page';
import { FormStyles } from './FormStyles';
import { StepBar } from './StepBar';

type FormButton = {
  text: string;
  onPress: () => void;
  loading?: boolean;
  /** Stands back beside the main one. */
  isMinor?: boolean;
};

type Props = Pick<ComponentProps<typeof Page>, 'title' | 'right' | 'onBackPress' | 'children'> & {
  buttons?: FormButton[];
  steps?: readonly string[];
  /** Which of `steps` is shown, from 0. Each opens at its top. */
  step?: number;
} & Waiting;

/** Covers the form while it is being saved, so that nothing typed meanwhile goes missing. */
type Waiting =
  | { isBusy: boolean; busyText?: string; onCancel: () => void }
  | { isBusy?: undefined; busyText?: undefined; onCancel?: undefined };

/** A screen with a form, and its buttons always in reach. */
export const FormPage = ({
  buttons,
  steps,
  step = 0,
  isBusy,
  busyText,
  onCancel,
  children,
  ...page
}: Props) => (
  <Page
    {...page}
    background={FormStyles.container.backgroundColor}
    footer={
      buttons && (
        <View style={FormStyles.footerContent}>
          {buttons.map(({ text, onPress, loading, isMinor }) => (
            <ThemedButton
              key={text}
              type="highlight"
              radius
              loading={loading}
              style={isMinor ? FormStyles.prevBtn : FormStyles.footerBtn}
              fontStyle={isMinor && FormStyles.prevBtnText}
              onPress={onPress}
            >
              {text}
            </ThemedButton>
          ))}
        </View>
      )
    }
  >
    {steps && <StepBar steps={steps} current={step} />}
    <ScrollView key={step} contentContainerStyle={FormStyles.formInner} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
    {onCancel && <LoadingOverlay visible={isBusy} text={busyText} onCancel={onCancel} />}
  </Page>
);
