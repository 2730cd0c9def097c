/*
 * Opens full-page and bottom pickers from buttons, shows radio groups inline, and prints the last
 * answer. Some pickers get their options directly, others get an address and parameters to load
 * them from. Callbacks, promises and onSelected all end in the same setAnswer, whatever the shape
 * of the answer.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import { colors, text } from '../../core/theme/theme';
import { RadioGroup } from '../../widgets/forms/inputs/RadioGroup';
import { BottomOptionPicker, type BottomOptionPickerRef } from '../../widgets/pickers/BottomOptionPicker';
import { pickOption } from '../../widgets/pickers/pickOption';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/**
 * Covers three cases: an option with a description, a plain one, and one that is disabled.
 */
const decorations = [
  { id: 'NORMAL', name: '普通装修', desc: '可直接入驻' },
  { id: 'LUXURY', name: '豪华装修' },
  { id: 'WORKBLANK', name: '毛坯', disabled: true },
];
const regions = { url: APIS.getRegions, params: { ids: ['1'] } };
/**
 * Shared by both garden pickers, which differ in the type they are given.
 */
const gardens = { url: APIS.queryGardensForLocalPerfect, params: { cityCode: 'SHENZHEN' } };

/** Opens each picker, and shows the last answer. */
export function PickerSamples({ title }: SamplesProps) {
  // The first RadioGroup reads its selected id from here, so an answer with an id from another
  // picker reaches it too. With no answer, or one without an id, such as a list, it gets
  // undefined.
  const [answer, setAnswer] = useState<unknown>();
  // Used by both pickOption and BottomOptionPicker, so the two can be compared on equal options.
  // Answers are not written back, so they open with NORMAL selected again.
  const sheet = { title: '装修', options: decorations, selected: 'NORMAL' };
  const picker = useRef<BottomOptionPickerRef>(null);

  return (
    <Samples title={title}>
      <Sample name="整页选择">
        <Openers
          of={{
            // This screen takes its options as `data`, whereas the bottom pickers call them
            // `options`.
            SelectPicker: () =>
              openPicker(
                'SelectPicker',
                { title: '选择装修', data: decorations, selected: 'NORMAL', hasRemark: true },
                setAnswer,
              ),
            CheckboxPicker: () =>
              openPicker('CheckboxPicker', { title: '选择区域', ...regions, selected: ['不限'] }, setAnswer),
            RadioSearchGarden: () =>
              openPicker('RadioSearchGarden', { title: '选择楼盘', ...gardens, type: 'garden' }, setAnswer),
            CheckBoxSearchGarden: () =>
              openPicker('CheckBoxSearchGarden', { ...gardens, type: 'intentionGarden' }, setAnswer),
          }}
        />
      </Sample>
      <Sample name="从下方选择">
        <Openers
          of={{
            // Needs no element in the tree: the promise brings the answer.
            pickOption: () => pickOption(sheet).then(setAnswer),
            // Just opens the sheet mounted below; its answer arrives later through onSelected.
            BottomOptionPicker: () => picker.current?.show(),
            服务器的列表: () =>
              pickOption({ title: '朝向', url: APIS.queryRoomDirectionEnum }).then(setAnswer),
            // An address that leads nowhere, to show the sheet when its options cannot be loaded.
            加载失败: () => pickOption({ url: '/nowhere' }).then(setAnswer),
          }}
        />
        <BottomOptionPicker ref={picker} {...sheet} type="roomDecorationEnum" onSelected={setAnswer} />
      </Sample>
      <Sample name="单选">
        <RadioGroup
          url={APIS.queryKeyTypeEnum}
          selected={(answer as { id?: string })?.id}
          type="keyTypeEnum"
          onChange={setAnswer}
        />
        <RadioGroup url="/nowhere" />
      </Sample>
      <Sample name="上次的回答">
        <Text style={styles.answer}>{JSON.stringify(answer, null, 1) ?? '—'}</Text>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({ answer: { fontSize: text.small, color: colors.muted } });
