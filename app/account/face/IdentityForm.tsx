/*
 * Collects both sides of an identity card and submits them with the name and number read from the
 * front. Both tiles go through `add`, which picks a picture, uploads it while the busy dialog
 * shows and hands the address to a `keep` callback: `readFront` for the front, a plain state
 * change for the back. A single `card` state holds all four values. The button opens once they are
 * all filled, and the card that was posted is also the one given to `onSubmitted`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { RequestFailed } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { isWeb } from '../../core/native/platform';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast, toastFailure } from '../../core/toast';
import type { IdCard } from '../../domain/replies/brokers/account';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useChange } from '../../widgets/changes/useChange';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { Page } from '../../widgets/page/Page';
import { CardTile } from './CardTile';
import { pickCardPicture, type PictureSource, uploadCardPicture } from './uploadCardPicture';

/**
 * The three values of the front are cleared together, so a name or number never outlasts the
 * picture it was read from.
 */
const noFront = { name: '', num: '', cardFrontUrl: '' };

/** Takes pictures of both sides of the identity card. Name and number are read from them, never typed. */
export function IdentityForm({ onSubmitted }: { onSubmitted: (person: IdCard) => void }) {
  const [card, setCard] = useState({ ...noFront, cardBackUrl: '' });
  const { whileBusy } = useBusy('正在上传...');
  const send = useChange('正在提交...');
  // Merges into the latest state, because `add` calls this long after the render it belongs to.
  // Spreading `card` here instead could undo a change made in the meantime.
  const change = (part: Partial<typeof card>) => setCard((now) => ({ ...now, ...part }));

  async function add(
    from: PictureSource,
    keep: (address: string, signal: AbortSignal) => Promise<void> | void,
  ) {
    // The picture's promise comes wrapped in an object, since awaiting a bare one would wait for
    // the picture itself. This way the busy state can begin while the picker is still open.
    const { picture: coming } = await pickCardPicture(from);
    // A browser may never tell that its file dialog was closed.
    if (isWeb && !(await coming)) return;
    // Picking, uploading and `keep` share one busy state and one signal, so cancelling covers them
    // all. Without a picture the work ends quietly: either none was taken, or a toast has already
    // told what was wrong with it.
    await whileBusy(async (signal) => {
      const picture = await coming;
      if (!picture) return;
      const address = await uploadCardPicture(picture, signal);
      // After a cancelled upload the address is dropped, so the card stays as it was and no
      // reading starts.
      if (!signal.aborted) await keep(address, signal);
    }).catch(toastFailure);
  }

  async function readFront(cardFrontUrl: string, signal: AbortSignal) {
    try {
      const { name, num } = await post(APIS.readIdCard, { image: cardFrontUrl, side: 'face' }, signal);
      // Half a reading counts as none: a name with an empty number lands in the catch below, which
      // clears the front and asks for another picture.
      if (!name || !num) throw new Error('The picture shows no identity card.');
      change({ name, num, cardFrontUrl });
    } catch (error) {
      // He may have added another picture by now.
      if (signal.aborted) return;
      // A failed request goes up to the toast in `add` and leaves an earlier front in place. Any
      // other error is taken as an unreadable picture.
      if (error instanceof RequestFailed) throw error;
      change(noFront);
      globalToast.show('无法识别身份信息，请重新上传照片！', 1500);
    }
  }

  const submit = () =>
    send({
      record: 'real name',
      act: 'submit',
      about: '实名信息',
      send: (signal) => post(APIS.submitRealName, card, signal),
      onDone: () => onSubmitted(card),
    });

  // An empty string is falsy, so one missing part is enough to lock the button. With the front
  // read and no back yet, `cardBackUrl` is '' and the result is false.
  const isComplete = Object.values(card).every(Boolean);
  return (
    <Page
      title="完善资料"
      left={null}
      footer={
        <View style={styles.footer}>
          <ThemedButton type="highlight" width="100%" radius disabled={!isComplete} onPress={submit}>
            提交
          </ThemedButton>
        </View>
      }
    >
      <ScrollView contentContainerStyle={styles.form}>
        <Text role="heading" style={styles.section}>
          实名信息
        </Text>
        <Text style={styles.label}>
          身份证件照
          <Star />
          <Text style={styles.hint}> (png/jpg格式，20M以内)</Text>
        </Text>
        <View style={styles.tiles}>
          <CardTile
            side="人像面"
            url={card.cardFrontUrl}
            onAdd={(from) => add(from, readFront)}
            onRemove={() => change(noFront)}
          />
          <CardTile
            side="国徽面"
            url={card.cardBackUrl}
            onAdd={(from) => add(from, (cardBackUrl) => change({ cardBackUrl }))}
            onRemove={() => change({ cardBackUrl: '' })}
          />
        </View>
        <ReadRow label="姓名" value={card.name} />
        <ReadRow label="证件号码" value={card.num} />
      </ScrollView>
    </Page>
  );
}

const Star = () => <Text style={styles.star}>*</Text>;

const ReadRow = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>
      {label}
      <Star />
    </Text>
    <Text style={[styles.value, !value && styles.hint]}>{value || '上传身份证后自动带出'}</Text>
  </View>
);

const styles = StyleSheet.create({
  form: { padding: space.medium, gap: space.medium },
  section: { fontSize: text.large, fontWeight: 'bold', color: colors.text },
  label: { fontSize: text.medium, color: colors.text },
  star: { color: colors.danger },
  hint: { fontSize: text.normal, color: colors.faint },
  tiles: { flexDirection: 'row', gap: space.medium, marginBottom: space.small },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  value: { fontSize: text.medium, color: colors.text },
  footer: { padding: space.medium },
});
