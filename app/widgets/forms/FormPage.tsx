import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';

import { type FooterButton, FooterButtons } from './FooterButtons';
import { LoadingOverlay } from '../dialogs/LoadingOverlay';
import { Page } from '../page/Page';
import { FormStyles } from './FormStyles';
import { StepBar } from './StepBar';

type Props = Pick<ComponentProps<typeof Page>, 'title' | 'right' | 'onBackPress' | 'children'> & {
  buttons?: FooterButton[];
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
    footer={buttons && <FooterButtons buttons={buttons} />}
  >
    {steps && <StepBar steps={steps} current={step} />}
    <ScrollView key={step} contentContainerStyle={FormStyles.formInner} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
    {onCancel && <LoadingOverlay visible={isBusy} text={busyText} onCancel={onCancel} />}
  </Page>
);
