import type { ReactNode } from 'react';

import { Explained } from '../../../core/http/failures';
import { stripEmoji } from '../../../core/tool/texts';
import { ThemedButton } from '../../buttons/ThemedButton';
import { confirm } from '../../dialogs/confirm';
import type { UploadedFile } from '../../uploads/uploadedFiles';
import type { Check } from '../checks';
import { useKeptForm } from '../drafts/useKeptForm';
import type { FormRow } from '../FormRow';
import { FormRows } from '../FormRows';
import { FormPage } from '../page/FormPage';
import { FormSection } from '../page/FormSection';
import { useSubmit } from '../useSubmit';
import { type Evidence, evidenceChecks, evidenceRows, type Proof } from './evidence';

/** What the broker sends. `files` holds pictures and videos in one order, `images` and `videos` keep them apart. */
export type Reason = Proof & { reason: string; files: UploadedFile[] };

type Props<More> = {
  title: string;
  saveText?: string;
  /** Where the button stands that sends it. */
  saveAt?: 'top' | 'foot';
  /** Stands above the box. */
  label?: string;
  placeholder: string;
  /** Told when nothing was written; the placeholder, unless it says otherwise. */
  missingText?: string;
  maxLength?: number;
  autoFocus?: boolean;
  /** Turns what is typed into what is sent. Without it only emoji go, and a reason may be made of blanks. */
  clean?: (typed: string) => string;
  /** Further fields, with the values that they start with. */
  more?: More;
  /** Rows before the reason, and checks that come first. */
  rows?: readonly FormRow<Reason & NoInfer<More>>[];
  checks?: readonly Check<Reason & NoInfer<More>>[];
  /** What may go with the reason. */
  extraRows?: readonly FormRow<Reason & NoInfer<More>>[];
  evidence?: Evidence;
  question?: Parameters<typeof confirm>[0];
  /** Answers whether it was done. */
  send: (reason: Reason & NoInfer<More>, signal: AbortSignal) => Promise<boolean | null>;
  /** An empty text tells nothing. */
  doneText?: string;
  /** Told when the server neither did it nor said why. */
  failedText?: string;
  /** Lets others load again what they show of it, whatever came of the save. */
  tellOthers?: () => void;
  onDone?: (reason: Reason & NoInfer<More>) => void;
  /** Opens what comes after the form. Without it the broker is back where he was. */
  goOn?: () => void;
  onLeave?: () => void;
  /** What the reason is about, above it. */
  children?: ReactNode;
};

/** Asks for a reason, and for proof of it where that is needed, and sends them. */
export const ReasonForm = <More extends object = object>(props: Props<More>) => (
  // Whatever else is asked, the form only hands it on.
  <AnyReasonForm {...(props as unknown as Props<object>)} />
);

const nothing: Reason = { reason: '', images: [], videos: [], files: [] };

function AnyReasonForm({ title, saveText = '保存', saveAt = 'top', evidence, ...props }: Props<object>) {
  const { label, placeholder, maxLength = 300, autoFocus, clean = stripEmoji } = props;
  const { more, rows = [], checks = [], extraRows = [], missingText = placeholder } = props;
  const { question, send, doneText = '操作成功', failedText = '操作失败', goOn, onLeave } = props;
  const { form, change } = useKeptForm<Reason>({ ...nothing, ...more }, { onLeave });
  const { submit, ...busy } = useSubmit({
    form,
    checks: [
      ...checks,
      ['reason', (reason) => !reason, missingText],
      ...(evidence ? evidenceChecks(evidence) : []),
    ],
    ask: async (complete) => (!question || (await confirm(question)) ? complete : undefined),
    async send(complete, signal) {
      if (!(await send(complete, signal))) throw new Explained(failedText);
    },
    doneText,
    tellOthers: props.tellOthers,
    onDone: () => props.onDone?.(form),
    closes: goOn ?? true,
  });

  const reason: FormRow<Reason> = {
    key: 'reason',
    label,
    required: !!label,
    kind: 'longText',
    field: 'reason',
    clean,
    placeholder,
    maxLength,
    autoFocus,
  };
  const save = { text: saveText, onPress: submit };
  return (
    <FormPage
      title={title}
      {...busy}
      buttons={saveAt === 'foot' ? [save] : undefined}
      right={
        saveAt === 'top' && (
          <ThemedButton type="text" onPress={submit}>
            {saveText}
          </ThemedButton>
        )
      }
    >
      {props.children}
      <FormSection>
        <FormRows rows={[...rows, reason, ...extraRows]} form={form} onChange={change} />
      </FormSection>
      {evidence && (
        <FormSection title="上传证据" note={evidence.note} isRequired={!!evidence.missingText}>
          <FormRows rows={evidenceRows(evidence)} form={form} onChange={change} />
        </FormSection>
      )}
    </FormPage>
  );
}
