import { type ComponentProps, type ComponentRef, type ReactNode, useLayoutEffect, useRef } from 'react';

import { ScrollView } from '../../../core/theme/ScrollView';
import { LoadingOverlay } from '../../dialogs/LoadingOverlay';
import { Page } from '../../page/Page';
import { FormOfFiles } from '../../uploads/formFiles';
import type { Fault } from '../checks';
import { FormStyles } from '../FormStyles';
import type { AnyOpenForm } from '../record/openForm';
import { FaultPlace } from '../rows/faultPlace';
import { type FooterButton, FooterButtons } from './FooterButtons';
import { StepBar } from './StepBar';

type Props = Pick<ComponentProps<typeof Page>, 'title' | 'right' | 'onBackPress' | 'children'> & {
  buttons?: FooterButton[];
  /** Shown beside the buttons, for something other than going on with the form. */
  aside?: ReactNode;
  /** Shown above the rows; it doesn't scroll. */
  head?: ReactNode;
  steps?: readonly string[];
  /** The index of the current step. Each step starts at its top. */
  step?: number;
  /** The result of the last checks. The page scrolls to its row. */
  fault?: Fault;
} & Waiting;

/** From `useSave`. Covers the form while it is being saved, so that nothing typed meanwhile is lost. */
type Waiting = {
  /** The form that the page shows. Its upload grids need it. */
  openedForm?: AnyOpenForm;
} & (
  | { isBusy: boolean; busyText?: string; isSent: boolean | undefined; onCancel: () => void }
  | { isBusy?: undefined; busyText?: undefined; isSent?: undefined; onCancel?: undefined }
);

/** A screen with a form and its buttons, which don't scroll. */
export function FormPage({
  buttons,
  aside,
  head,
  steps,
  step = 0,
  fault,
  openedForm,
  isBusy,
  busyText,
  isSent,
  onCancel,
  children,
  ...page
}: Props) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  useLayoutEffect(() => openedForm?.isCalled(page.title ?? ''));
  return (
    <Page
      {...page}
      background={FormStyles.container.backgroundColor}
      footer={buttons && <FooterButtons buttons={buttons}>{aside}</FooterButtons>}
    >
      {head}
      {steps && <StepBar steps={steps} current={step} />}
      <FaultPlace value={{ fault, page: scroller }}>
        <ScrollView ref={scroller} key={step} contentContainerStyle={FormStyles.formInner}>
          <FormOfFiles value={openedForm ?? null}>{children}</FormOfFiles>
        </ScrollView>
      </FaultPlace>
      {onCancel && <LoadingOverlay visible={isBusy} text={busyText} isSent={isSent} onCancel={onCancel} />}
    </Page>
  );
}
