import { Explained } from '../../core/http/failures';
import { stripEmoji } from '../../core/tool/texts';
import { ThemedButton } from '../buttons/ThemedButton';
import { confirm } from '../dialogs/confirm';
import type { UploadedFile, UploadedImage } from '../uploads/uploadedFiles';
import { useKeptForm } from './drafts/useKeptForm';
import { FormPage } from './FormPage';
import type { FormRow } from './FormRow';
import { FormRows } from './FormRows';
import { FormSection } from './FormSection';
import { useSubmit } from './useSubmit';

export type Reason = { reason: string; images: UploadedImage[]; files: UploadedFile[] };

type Props = {
  title: string;
  /** On the button that sends it. */
  saveText?: string;
  /** Stands in the box, and is told when nothing was written. */
  placeholder: string;
  maxLength?: number;
  autoFocus?: boolean;
  /** What may go with the reason. */
  extraRows?: readonly FormRow<Reason>[];
  question?: Parameters<typeof confirm>[0];
  /** Answers whether it was done. */
  send: (reason: Reason, signal: AbortSignal) => Promise<boolean | null>;
  onDone: () => void;
  /** Opens what comes after the form. Without it the broker is back where he was. */
  goOn?: () => void;
  onLeave?: () => void;
};

const nothing: Reason = { reason: '', images: [], files: [] };

/** Asks for a reason and sends it. */
export function ReasonForm({ title, saveText = '保存', placeholder, extraRows = [], ...props }: Props) {
  const { maxLength = 300, autoFocus, question, send, onDone, goOn, onLeave } = props;
  const { form, change } = useKeptForm(nothing, { onLeave });
  const { submit, ...busy } = useSubmit({
    form,
    checks: [[({ reason }) => !reason, placeholder]],
    ask: async (complete) => (!question || (await confirm(question)) ? complete : undefined),
    async send(complete, signal) {
      if (!(await send(complete, signal))) throw new Explained('操作失败');
    },
    doneText: '操作成功',
    onDone,
    closes: goOn ?? true,
  });

  return (
    <FormPage
      title={title}
      {...busy}
      right={
        <ThemedButton type="text" onPress={submit}>
          {saveText}
        </ThemedButton>
      }
    >
      <FormSection>
        <FormRows
          rows={[
            {
              key: 'reason',
              kind: 'longText',
              field: 'reason',
              clean: stripEmoji,
              placeholder,
              maxLength,
              autoFocus,
            },
            ...extraRows,
          ]}
          form={form}
          onChange={change}
        />
      </FormSection>
    </FormPage>
  );
}
