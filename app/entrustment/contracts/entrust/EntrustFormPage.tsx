/*
 * Draws the entrustment form and saves it, either as a new record or as an edit of a stored one.
 * Typed changes pass through take, which keeps the term consistent, and land in the form that
 * useRecordForm holds. On saving, useSave receives the same rows that are drawn, and sends them to
 * one of two addresses, depending on whether a stored entrustment is known. If an earlier answer
 * was lost, the office is searched for the broker's own entrustment, so that it isn't stored
 * twice.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { recordChanged } from '../../../business/recordChanged';
import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { post } from '../../../core/http/request';
import { push } from '../../../core/navigation/navigation';
import { colors, text as sizes } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { useSave } from '../../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../../widgets/forms/useRecordForm';
import type { ContractHouse } from '../contractHouse';
import { withTerm } from '../term';
import { entrustChecks } from './entrustChecks';
import { completed, type EntrustFields, loadSame, lockedShape, shape } from './entrustFields';
import { entrustEnds, entrustSections, kindRow, locked, remarkRow } from './entrustRows';
import { entrustUsage } from './entrustUsage';
import { findOwn, isSameEntrust } from './ownEntrust';
import { pictureRows } from './pictureRows';
import { changedEntrust, sentEntrust } from './sentEntrust';

type Props = {
  house: ContractHouse;
  isNew: boolean;
  /** Only an exclusive entrustment can be chosen. */
  isSole: boolean;
  start: EntrustFields;
};

export function EntrustFormPage({ house, isNew, isSole, start }: Props) {
  /** The new entrustment, if the broker has changed the form after it was stored. */
  const [made, setMade] = useState<EntrustFields>();
  // Stays undefined for a new entrustment until thenChanges has found a stored one. It decides
  // between saving and editing, whether there is anything to load again, and which text is shown
  // at the end.
  const known = isNew ? made : start;
  // As it was loaded, because an ordinary entrustment that becomes exclusive needs further pictures.
  const wasExclusive = !isNew && !!start.exclusiveEntrust;
  // An entrustment that the office has sent back stays open, so that the broker can correct it.
  const isLocked = wasExclusive && start.entrustStatusEnum === 'PASS';
  const isExclusive = isNew ? isSole : wasExclusive;
  const usage = entrustUsage(house, isNew);
  const entrustment = useRecordForm({
    // The kind of a new or an exclusive entrustment is decided, whatever a draft says.
    ...(isLocked
      ? lockedShape(start)
      : { ...shape, given: isNew || wasExclusive ? ['exclusiveEntrust'] : [] }),
    record: house.roomNo,
    start,
    load: known && ((signal) => loadSame(known, signal)),
    draft: isNew ? 'entrustsaveData' : undefined,
    onLeave(_, isSwiped) {
      if (!isSwiped) usage.ended('取消', isSole);
    },
  });
  const { form, change } = entrustment;

  // A change of one date can make the other invalid. With a term from 2025-03-15 to 2025-09-15, a
  // new start of 2025-10-01 clears the end, and the text explains why.
  function take(part: Partial<EntrustFields>) {
    const { part: complete, text } = withTerm(form, part, entrustEnds);
    if (text) globalToast.show(text);
    change(complete);
  }

  const kind = kindRow(isExclusive);
  const sections = entrustSections();
  // Follows the kind that is chosen now, not the loaded one, so the further picture rows appear as
  // soon as the broker picks the exclusive kind.
  const pictures = pictureRows(!!form.exclusiveEntrust);
  const rows = [kind, ...sections.flatMap((section) => section.rows), ...pictures];
  const { submit, ...page } = useSave(entrustment, {
    complete: completed,
    checks: entrustChecks,
    rows: [...(isLocked ? locked(rows) : rows), remarkRow],
    async send(complete, { stored, signal }) {
      // An edit carries the difference from the stored version, so it needs both; a new
      // entrustment sends its fields alone.
      const sending = known
        ? post(APIS.editRoomEntrust, changedEntrust(complete, stored), signal)
        : post(APIS.saveRoomEntrust, sentEntrust(complete), signal);
      // The failure is recorded and then thrown again. Without the throw, the line below would
      // report a failed request as a success.
      await sending.catch((error) => {
        usage.ended('失败', !!complete.exclusiveEntrust);
        throw error;
      });
      return true;
    },
    // The office refuses a second exclusive entrustment, also if the first one is his.
    async findSaved(sent, signal) {
      // The search is for new entrustments only. An entrustment that differs from what was sent
      // yields undefined and not false, so it doesn't count as the saved one.
      const found = known ? undefined : await findOwn(house, signal);
      return (!!found && isSameEntrust(found, sent)) || undefined;
    },
    // Once the entrustment is remembered as made, known is set, and the corrected form goes out as
    // an edit of that entrustment instead of a second new one.
    async thenChanges(_, signal) {
      const stored = needed(await findOwn(house, signal), '该房源的委托已失效');
      setMade(stored);
      return stored;
    },
    about: () => house.roomNo,
    doneText: known ? '委托信息修改成功!' : '委托信息提交成功!',
    tellOthers: () => recordChanged.house('SALE', house.actualUseEnum),
    closes: true,
  });

  // Applies the same lock as the rows given to useSave, so that what is drawn and what is saved
  // agree. The remark is drawn without it, further down.
  const draw = (shown: typeof rows) => (
    <FormRows rows={isLocked ? locked(shown) : shown} form={form} onChange={take} />
  );
  const openGuide = () => {
    usage.openedGuide();
    push('EntrustGuide');
  };
  return (
    <FormPage title="委托信息" {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSection>{draw([kind])}</FormSection>
      {sections.map(({ title, rows: ownRows }) => (
        <FormSection key={title} title={title}>
          {draw(ownRows)}
        </FormSection>
      ))}
      <FormSection
        title="上传照片"
        right={
          <ThemedButton type="view" height={24} onPress={openGuide}>
            <Text style={styles.guide}>录入说明</Text>
          </ThemedButton>
        }
      >
        {draw(pictures)}
      </FormSection>
      <FormSection title="备注信息">
        <FormRows rows={[remarkRow]} form={form} onChange={take} />
      </FormSection>
    </FormPage>
  );
}

const styles = StyleSheet.create({ guide: { fontSize: sizes.small, color: colors.active } });
