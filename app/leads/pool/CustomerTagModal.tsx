/*
 * Asks the broker for one tag for the customer of a pool lead and saves it. The choice lives in
 * this component; the request runs through `useChange`, which gets the callbacks for success and
 * for telling other screens. Visibility belongs to the parent, which has to react to `onCancel`,
 * `onSaved` and `onTakeOver`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { items } from '../../domain/enumItems';
import { type ClueCustomerTag, clueCustomerTags, type ShareClueRecord } from '../../domain/leads/poolLeads';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { TickMark } from '../../widgets/buttons/TickMark';
import { useChange } from '../../widgets/changes/useChange';
import { DialogBox } from '../../widgets/dialogs/DialogBox';
import { maskCaller } from './maskCaller';
import { untagged } from './untagged';

type Props = {
  visible: boolean;
  /** Opened by the app itself, after a call. */
  isSudden: boolean;
  lead: ShareClueRecord;
  /** The broker closes the question without an answer. */
  onCancel: () => void;
  onSaved: (tag: ClueCustomerTag) => void;
  /** Runs even if the save fails, because it may have been stored without an answer. */
  tellOthers: () => void;
  /**
   * Leaves the tag unsaved, even if one is chosen; what follows is up to the parent.
   */
  onTakeOver: () => void;
};

/** Asks what kind of customer the broker has called. */
export function CustomerTagModal({
  visible,
  isSudden,
  lead,
  onCancel,
  onSaved,
  tellOthers,
  onTakeOver,
}: Props) {
  // Undefined means that nothing is chosen. Hiding the dialog doesn't reset it, so the choice
  // stays for as long as the component is mounted.
  const [customerTag, setCustomerTag] = useState<ClueCustomerTag>();
  const change = useChange();
  const number = maskCaller(lead.callerId) || '--';

  /** A colleague may have taken the lead over. Then it takes no tag any more, however often he is asked for one. */
  function endQuestions(error: unknown) {
    // Only a refusal settles the lead. After another failure, such as a lost connection, the tag
    // may still be wanted.
    if (error instanceof Refused) untagged.settle(lead.id);
    // Thrown again so that `change` sees a failure; swallowing it here would make a refused save
    // look like a success.
    throw error;
  }

  function save() {
    // The button stays enabled without a choice, and a tap then explains what is needed instead of
    // sending a request.
    if (!customerTag) return globalToast.show('请对客户进行标记再保存');
    void change({
      record: `pool lead ${lead.id}`,
      act: customerTag,
      about: `客户${number}的标记`,
      // The `catch` sits on the request itself, so it sees the error before `change` does.
      send: (signal) =>
        post(APIS.updateShareClueByCustomerTag, { customerTag, id: lead.id }, signal).catch(endQuestions),
      doneText: '保存成功',
      tellOthers,
      // Reports the tag that was sent, even if the broker has tapped another one in the meantime.
      onDone: () => onSaved(customerTag),
    });
  }

  return (
    <DialogBox
      visible={visible}
      isSudden={isSudden}
      title="请对客户进行标记（单选）"
      onBack={onCancel}
      onBackdropPress={onCancel}
    >
      <Text style={styles.customer}>{`客户电话：${number}`}</Text>
      {items(clueCustomerTags).map(({ id, name }) => {
        // At most one row is chosen, as the state holds a single id. Tapping the chosen row takes
        // the choice back.
        const isChosen = id === customerTag;
        return (
          <Pressable
            key={id}
            role="radio"
            accessibilityLabel={name}
            aria-checked={isChosen}
            onPress={() => setCustomerTag(isChosen ? undefined : id)}
            style={styles.row}
          >
            <TickMark isChosen={isChosen} size={16} />
            <Text style={styles.name}>{name}</Text>
          </Pressable>
        );
      })}
      <View style={styles.foot}>
        <ThemedButton type="highlight" width="100%" onPress={save}>
          保存标记
        </ThemedButton>
        <ThemedButton type="text" onPress={onTakeOver}>
          {'直接转私>'}
        </ThemedButton>
      </View>
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  customer: { paddingBottom: space.small, textAlign: 'center', fontSize: text.small, color: colors.muted },
  row: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.large,
  },
  name: { fontSize: text.medium, color: colors.text },
  foot: { gap: space.medium, paddingHorizontal: space.large, paddingTop: space.small },
});
