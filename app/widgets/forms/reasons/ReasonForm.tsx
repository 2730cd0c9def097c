import type { ReactNode } from 'react';

import { Explained } from '../../../core/http/failures';
import { stripEmoji } from '../../../core/tool/texts';
import { ThemedButton } from '../../buttons/ThemedButton';
import { confirm } from '../../dialogs/confirm';
import { isSameFile, type UploadedFile } from '../../uploads/uploadedFiles';
import type { Check } from '../checks';
import type { FormRow } from '../FormRow';
import { FormRows } from '../FormRows';
import { FormPage } from '../page/FormPage';
import { FormSection } from '../page/FormSection';
import { useSave } from '../saving/useSave';
import { useRecordForm } from '../useRecordForm';
import { type Evidence, evidenceChecks, evidenceRows, type Proof, proofLists } from './evidence';

/** What is sent. A form uses either `files`, with pictures and videos in one list, or `images` and `videos`. */
export type Reason = Proof & { reason: string; files: UploadedFile[] };

type Props<More> = {
  /** Names what the reason is about. An unsaved one comes back only there. */
  record: string;
  /** The same in words, for what is told about it elsewhere. */
  about?: string | null;
  title: string;
  saveText?: string;
  /** The place of the save button. */
  saveAt?: 'top' | 'foot';
  label?: string;
  placeholder: string;
  /** The toast if nothing was typed; by default the placeholder. */
  missingText?: string;
  maxLength?: number;
  autoFocus?: boolean;
  /**
   * Turns the typed text into the one that is sent. By default only emoji are
   * removed, so blanks alone are a reason.
   */
  clean?: (typed: string) => string;
  /** Further fields with their first values. */
  more?: More;
  /** Rows above the reason, and checks that run before its own. */
  rows?: readonly FormRow<Reason & NoInfer<More>>[];
  checks?: readonly Check<Reason & NoInfer<More>>[];
  /** Rows below the reason. */
  extraRows?: readonly FormRow<Reason & NoInfer<More>>[];
  evidence?: Evidence;
  question?: Parameters<typeof confirm>[0];
  /** Returns whether it was done. */
  send: (reason: Reason & NoInfer<More>, signal: AbortSignal) => Promise<boolean | null>;
  /** Reasons add up. By default the office accepts only one for the same record. */
  addsUp?: boolean;
  /** Whether a reason that got no answer has arrived, if the office accepts only one. */
  isThere?: (reason: Reason & NoInfer<More>, signal: AbortSignal) => Promise<boolean>;
  /** The toast after it was done. An empty text shows none. */
  doneText?: string;
  /** The toast if the server answers that it wasn't done, without a reason. */
  failedText?: string;
  /** Has other screens reload the record, whatever the result. */
  tellOthers?: () => void;
  onDone?: (reason: Reason & NoInfer<More>) => void;
  /** Opens the next screen. By default the broker is back on the one before the form. */
  goOn?: () => void;
  onLeave?: () => void;
  /** Shown above the reason: what it is about. */
  children?: ReactNode;
};

/** A form that asks for a reason, and perhaps for pictures and videos as evidence, and sends them. */
export const ReasonForm = <More extends object = object>(props: Props<More>) => (
  // `more` is only passed on, so its type doesn't matter inside.
  <AnyReasonForm {...(props as unknown as Props<object>)} />
);

const nothing: Reason = { reason: '', images: [], videos: [], files: [] };

function AnyReasonForm({
  record,
  title,
  saveText = '保存',
  saveAt = 'top',
  evidence,
  ...props
}: Props<object>) {
  const { label, placeholder, maxLength = 300, autoFocus, clean = stripEmoji } = props;
  const { more, rows = [], checks = [], extraRows = [], missingText = placeholder } = props;
  const { question, send, isThere, doneText = '操作成功', failedText = '操作失败', goOn, onLeave } = props;
  const state = useRecordForm<Reason>({
    record,
    start: { ...nothing, ...more },
    lists: { ...proofLists, files: isSameFile },
    onLeave,
  });
  const { form, change } = state;
  const { submit, ...page } = useSave(state, {
    checks: [
      ...checks,
      ['reason', (reason) => !reason, missingText],
      ...(evidence ? evidenceChecks(evidence) : []),
    ],
    ask: async () => !question || (await confirm(question)) || undefined,
    async send(complete, { signal }) {
      if (!(await send(complete, signal))) throw new Explained(failedText);
      return true;
    },
    again: props.addsUp ? 'asks' : 'never',
    findSaved: isThere && (async (sent, signal) => (await isThere(sent, signal)) || undefined),
    about: () => props.about,
    doneText,
    tellOthers: props.tellOthers,
    onDone: (_, sent) => props.onDone?.(sent),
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
      {...page}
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
