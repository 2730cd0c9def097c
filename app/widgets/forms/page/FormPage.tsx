import { type ComponentProps, type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';

import { LoadingOverlay } from '../../dialogs/LoadingOverlay';
import { Page } from '../../page/Page';
import type { Fault } from '../checks';
import { FormStyles } from '../FormStyles';
import { FaultPlace } from '../rows/faultPlace';
import { type FooterButton, FooterButtons } from './FooterButtons';
import { StepBar } from './StepBar';

type Props = Pick<ComponentProps<typeof Page>, 'title' | 'right' | 'onBackPress' | 'children'> & {
  buttons?: FooterButton[];
  /** Beside the buttons: something else to do than going on with the form. */
  aside?: ReactNode;
  /** Stays above the rows. */
  head?: ReactNode;
  steps?: readonly string[];
  /** Which of `steps` is shown, from 0. Each opens at its top. */
  step?: number;
  /** What the last check has found. Its row comes into sight. */
  fault?: Fault;
} & Waiting;

/** Covers the form while it is being saved, so that nothing typed meanwhile goes missing. */
type Waiting =
  | { isBusy: boolean; busyText?: string; onCancel: () => void }
  | { isBusy?: undefined; busyText?: undefined; onCancel?: undefined };

/** A screen with a form, and its buttons always in reach. */
export function FormPage({
  buttons,
  aside,
  head,
  steps,
  step = 0,
  fault,
  isBusy,
  busyText,
  onCancel,
  children,
  ...page
}: Props) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <Page
      {...page}
      background={FormStyles.container.backgroundColor}
      footer={buttons && <FooterButtons buttons={buttons}>{aside}</FooterButtons>}
    >
      {head}
      {steps && <StepBar steps={steps} current={step} />}
      <FaultPlace value={{ fault, page: scroller }}>
        <ScrollView
          ref={scroller}
          key={step}
          contentContainerStyle={FormStyles.formInner}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </FaultPlace>
      {onCancel && <LoadingOverlay visible={isBusy} text={busyText} onCancel={onCancel} />}
    </Page>
  );
}
