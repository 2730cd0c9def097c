/*
 * Draws one cooperator as a small form: who he is and his share in percent. The card holds no
 * state; edits go up through onChange as a part of the cooperator, and the parent merges them.
 */
import { openPicker } from '../../core/navigation/openPicker';
import { colors } from '../../core/theme/theme';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { RowButton } from '../../widgets/forms/inputs/RowButton';
import { FormSection } from '../../widgets/forms/page/FormSection';
import type { Cooperator } from './shares';

type Props = {
  cooperator: Cooperator;
  onChange: (part: Partial<Cooperator>) => void;
  /** Missing if the cooperator can't be removed. */
  onRemove?: () => void;
};

/**
 * The first two rows have the same label and exclude each other by disabled: a new cooperator can
 * be picked, a stored one is only shown. The second has a key of its own because the label can't
 * tell them apart.
 */
const rows = (onRemove?: () => void): FormRow<Cooperator>[] => [
  {
    label: '合作人',
    shown: ({ disabled }) => !disabled,
    kind: 'pick',
    field: 'cooperatorId',
    text: ({ cooperatorName, cooperatorOrg }) =>
      cooperatorOrg ? `${cooperatorName}（${cooperatorOrg}）` : cooperatorName,
    // The three fields change together, so that id, name and organisation are those of one person.
    open: (_, change) =>
      openPicker(
        'SelectedOwner',
        { title: '选择合作人' },
        ({ cooperatorId, cooperatorName, cooperatorOrg }) =>
          change({ cooperatorId, cooperatorName, cooperatorOrg }),
      ),
    // Without onRemove this gives false, which React draws as nothing.
    end: () =>
      !!onRemove && <RowButton icon="shanchu" label="删除合作人" color={colors.danger} onPress={onRemove} />,
  },
  {
    label: '合作人',
    key: 'stored',
    kind: 'fact',
    shown: ({ disabled }) => disabled,
    text: ({ cooperatorName }) => cooperatorName,
  },
  { label: '分佣比例', kind: 'digits', field: 'ration', maxLength: 2, unit: '%' },
];

export const CooperatorCard = ({ cooperator, onChange, onRemove }: Props) => (
  <FormSection>
    <FormRows rows={rows(onRemove)} form={cooperator} onChange={onChange} />
  </FormSection>
);
