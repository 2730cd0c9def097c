/*
 * Lets a broker put a tag on one or several visitors, take it off, or create a new tag. The list
 * of tags comes from the server, and both ways of working end in reloading it. A new tag goes
 * through the form with its checks, and the screen stays open for it. A tap on a tag sends the
 * change for the visitors, shows it in advance and closes the screen once it has succeeded. While
 * a tag is being turned, the save button does nothing.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get, insist } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { untilKnown } from '../../core/http/untilKnown';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { closeRoute } from '../../core/navigation/navigation';
import { colors, radius, space, text } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { stripEmoji } from '../../core/tool/texts';
import { TextEntry } from '../../core/typing/TextEntry';
import { useWork } from '../../core/useWork';
import type { VisitorTagModel } from '../../domain/leads/visitors';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useRecord } from '../../widgets/details/useRecord';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';

/** Includes the tags that every broker has; the message counts only his own. */
const MOST = 8;

/** The ids of those who are asked about stand in one address, which can't hold as many as he may have chosen. */
const MOST_ASKED = 100;

/**
 * The limit counts the list as loaded: with 7 tags one more is accepted, with 8 it isn't. That
 * check has null for a field, because it concerns the list and not what was typed. The name must
 * match exactly to count as a duplicate.
 */
const checksAmong = (tags: readonly VisitorTagModel[]): Check<{ name: string }>[] => [
  ['name', isMissing, '请输入标签'],
  [null, () => tags.length >= MOST, '最多可添加5个标签'],
  ['name', (name) => tags.some((tag) => tag.name === name), '已有相同的标签'],
];

/** Sets or removes a tag on visitors, and creates new tags. */
export function SettingTag({ route: { params } }: ScreenProps<'SettingTag'>) {
  const { personInfo, visitorId: visitIdList, single } = params;
  const personId = personInfo?.id;
  // Used for asking, not for changing. Of 150 chosen visitors the first 100 are asked about, while
  // `turn` sends all 150 ids.
  const about = {
    personId,
    visitIdList: visitIdList.slice(0, MOST_ASKED),
    visitId: single ? visitIdList[0] : '',
  };
  const tags = useRecord(APIS.selectPersonVisitorTagList, about);
  const list = listOf(tags.record);

  const newTag = useRecordForm({ record: '', start: { name: '' }, isBeside: true });
  const { form, change } = newTag;
  const { submit, isBusy, isSent, onCancel } = useSave(newTag, {
    checks: checksAmong(list),
    // The answer has no record that is of use here, so true stands for success.
    async send(tag, { signal }) {
      await insist('post', APIS.savePersonVisitorTag, tag, undefined, signal);
      return true;
    },
    // Looks for the name in a fresh list, which works because the checks refuse a name that was
    // there before. A false result becomes undefined, so that "not found" isn't taken for a saved
    // value.
    async findSaved({ name }, signal) {
      const now = listOf(await get(APIS.selectPersonVisitorTagList, about, signal));
      return now.some((tag) => tag.name === name) || undefined;
    },
    title: '新标签',
    doneText: '保存成功',
    tellOthers: tags.retry,
    empties: 'name',
  });

  // Names this very route, so that `closeRoute` closes this screen and not whichever one is on top
  // when the answer comes.
  const { key } = useRoute();
  const work = useWork();
  /** The tag that is being set or removed. It shows at once and turns back if the server refuses. */
  const [turning, setTurning] = useState<VisitorTagModel>();
  const turn = (tag: VisitorTagModel) =>
    work(async () => {
      // The state that is wanted, as a real boolean even if the tag has no `highlight`. `isTurned`
      // compares with it strictly.
      const highlight = !tag.highlight;
      setTurning(tag);
      // The id and the name go along when a tag is set. A removal sends `highlight: false` with
      // the type, but without these two.
      const which = highlight ? { id: tag.id, name: tag.name } : {};
      const binding = {
        type: tag.type,
        personId,
        visitIdList,
        highlight,
        ...which,
      };
      // Tells from a fresh list whether the change has taken effect. For a removal `highlight` is
      // false, and `some` gives false once the tag is no longer on, so the two are equal and the
      // answer is true. For setting a tag both have to be true.
      const isTurned = async () => {
        const now = listOf(await get(APIS.selectPersonVisitorTagList, about));
        return highlight === now.some(({ id, highlight: isOn }) => isOn && id === tag.id);
      };
      // The list and the other views of visitors are told before the screen closes.
      await thenTell(untilKnown(insist('post', APIS.bindVisitorTag, binding), isTurned), () => {
        tags.refresh();
        recordChanged.visitor();
      }).catch((error) => {
        // Turns the button back and makes saving possible again. After a success `turning` stays
        // set, as the screen closes anyway.
        setTurning(undefined);
        // Thrown on so that `work` learns of the failure and `closeRoute` isn't reached.
        throw error;
      });
      closeRoute(key);
    });

  return (
    <Page title="设置标签">
      <View style={styles.entry}>
        <TextEntry
          value={form.name}
          placeholder="请输入标签内容"
          placeholderTextColor={colors.prompt}
          maxLength={10}
          clean={stripEmoji}
          onFocus={newTag.begins}
          onChangeText={(name) => change({ name })}
          style={styles.input}
        />
        {/* Whoever taps a tag and then "save" means that tag, not a new one. */}
        <ThemedButton type="highlight" width={72} height={38} onPress={turning ? undefined : submit}>
          保存
        </ThemedButton>
      </View>
      {tags.record === undefined ? (
        <StatusView loading={tags.isLoading} status={tags.status} onRetry={tags.retry} />
      ) : (
        <View style={styles.tags}>
          {list.length ? (
            <Text role="heading" style={styles.title}>
              所有标签
            </Text>
          ) : (
            <Text style={styles.none}>还没有标签，可以在上面添加</Text>
          )}
          {list.map((tag) => {
            // Compares the objects, not the ids. A reloaded entry that is a new object shows its
            // own `highlight`, so the change isn't reversed a second time.
            const isOn = tag === turning ? !tag.highlight : !!tag.highlight;
            return (
              <ThemedButton
                key={tag.id}
                type={isOn ? 'highlight' : 'default'}
                aria-selected={isOn}
                width="auto"
                height={32}
                style={styles.tag}
                onPress={() => void turn(tag)}
              >
                {tag.name}
              </ThemedButton>
            );
          })}
        </View>
      )}
      <LoadingOverlay visible={isBusy} isSent={isSent} onCancel={onCancel} />
    </Page>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: space.small, padding: space.medium },
  input: {
    flex: 1,
    minWidth: 0,
    height: 38,
    paddingHorizontal: 12,
    borderRadius: radius.small,
    fontSize: text.normal,
    color: colors.text,
    backgroundColor: colors.field,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: space.medium },
  title: { width: '100%', marginBottom: 5, fontSize: text.medium, fontWeight: '600', color: colors.text },
  none: { fontSize: text.normal, color: colors.faint },
  tag: { paddingHorizontal: 14 },
});
