/*
 * Shows a new broker a short introduction to the search, one step at a time. The hook asks the
 * server whether he is new and returns `isOpen`, `close` and `finish`; the component takes exactly
 * that object as its props, so the page that calls the hook can also react while the guide is
 * open. The texts and samples come from the `steps` table further down, and the samples draw
 * invented buildings with the same row that the real suggestions use.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { searchKinds } from '../../domain/houses/houseTypeTabs';
import { AppWindow } from '../../widgets/dialogs/windows/AppWindow';
import type { Suggestion } from './houseSearch';
import { SuggestionRow } from './SuggestionRow';

const guidanceType = 'HOUSESEARCH';

/**
 * Whether the broker still has to see the guide. After `close` it comes again next time, after `finish`
 * never.
 */
export function useSearchGuide() {
  const queryClient = useQueryClient();
  // The query and `finish` must use the same key, or `finish` would write to another cache entry
  // and the guide would stay open.
  const queryKey = ['guidance', guidanceType];
  const { data: isNew } = useQuery({
    queryKey,
    queryFn: ({ signal }) => get(APIS.getGuidanceRecordByPersonId, { guidanceType }, signal),
  });
  // This lives only as long as the page that calls the hook. `close` tells the server nothing, so
  // the next page to open asks afresh and can show the guide again.
  const [isClosed, setIsClosed] = useState(false);
  // Until an answer has arrived `isNew` is undefined, so the guide stays shut while the first
  // request runs and also if it fails.
  return {
    isOpen: isNew === true && !isClosed,
    close: () => setIsClosed(true),
    finish() {
      // The cached answer changes before the request goes out, so `isOpen` turns false at once and
      // the broker does not wait for the network.
      queryClient.setQueryData(queryKey, false);
      // If this fails, the broker sees the guide once more.
      post(APIS.insertGuidanceRecord, { guidanceType }).catch(() => {});
    },
  };
}

export function SearchGuide({ isOpen, close, finish }: ReturnType<typeof useSearchGuide>) {
  // Counts from 0, while the broker sees `step + 1`: with four steps, step 0 reads "1/4" and step
  // 3 is the last, where the button calls `finish` instead of moving on.
  const [step, setStep] = useState(0);
  const { top } = useSafeAreaInsets();
  const isLast = step === steps.length - 1;
  const { title, explanation, Sample } = steps[step];

  return (
    <AppWindow visible={isOpen} onBack={close}>
      <View style={styles.veil}>
        <View style={styles.upper}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.explanation}>{explanation}</Text>
          <View aria-hidden pointerEvents="none" style={styles.sample}>
            <Sample />
          </View>
        </View>
        <View style={styles.lower}>
          <Pressable
            role="button"
            style={styles.next}
            onPress={() => (isLast ? finish() : setStep(step + 1))}
          >
            <Text style={styles.nextLabel}>{isLast ? '开始搜索' : '下一步'}</Text>
          </Pressable>
          <Text style={styles.place}>{`${step + 1}/${steps.length}`}</Text>
        </View>
        <Pressable
          role="button"
          accessibilityLabel="关闭引导"
          style={[styles.close, { top: top + 15 }]}
          onPress={finish}
        >
          <IconFont name="guanbi" size={18} color={colors.surface} />
        </Pressable>
      </View>
    </AppWindow>
  );
}

/**
 * Both names contain 云, the keyword that `Buildings` passes on, so each sample row has something
 * to highlight.
 */
const buildings: Suggestion[] = [
  { id: '1', label: '云澜国际中心', otherName: '福田中心区', status: '在租', count: 12 },
  { id: '2', label: '云起大厦', otherName: '后海', status: '在租', count: 7 },
];
/**
 * The callbacks do nothing because the guide draws its samples in a view that takes no touches and
 * is hidden from screen readers.
 */
const Buildings = ({ isChosen }: { isChosen: boolean }) =>
  buildings.map((item) => (
    <SuggestionRow
      key={item.id}
      item={item}
      keyword="云"
      unit="套"
      isChosen={isChosen}
      onSearch={() => {}}
      onToggle={() => {}}
    />
  ));

/**
 * `!index` is true for index 0 alone, so the first kind looks chosen.
 */
const Kinds = () => (
  <View style={styles.kinds}>
    {searchKinds.map(({ value, label }, index) => (
      <Text key={value} style={[styles.kind, !index && styles.chosen]}>
        {label}
      </Text>
    ))}
  </View>
);

/**
 * The part after the bar has the form that `narrowingLabel` gives: towers, floors and room, parted
 * by `；`.
 */
const Narrowing = () => <Text style={styles.narrowing}>云澜国际中心｜A座；5层~12层；1201</Text>;

/**
 * Stands below the samples because the array reads `Kinds` and `Narrowing` while the module loads.
 * As the table is built once, each `Sample` remains the same component and is not mounted anew
 * when the guide renders again.
 */
const steps = [
  { title: '想按什么找？', explanation: '点击搜索框左侧，选择搜索方式', Sample: Kinds },
  {
    title: '输入几个字就够了',
    explanation: '点击大厦名称，直接查看其中的房源',
    // Steps two and three show the same buildings, first without ticks and then with them, so only
    // the tick differs.
    Sample: () => <Buildings isChosen={false} />,
  },
  {
    title: '一次搜索多个大厦',
    explanation: '勾选右侧的方框，再点击“搜索”',
    Sample: () => <Buildings isChosen />,
  },
  { title: '找到具体的房间', explanation: '在结果页继续选择楼栋、楼层和房号', Sample: Narrowing },
];

/**
 * The touch area `next` measures 276 by 90 around a label of 180 by 44, so a tap just beside the
 * visible button counts too.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  upper: { flex: 1, justifyContent: 'flex-end', gap: space.medium, paddingHorizontal: space.large },
  title: { fontSize: text.title, fontWeight: 'bold', textAlign: 'center', color: colors.surface },
  explanation: { fontSize: text.normal, textAlign: 'center', color: colors.surface },
  sample: { overflow: 'hidden', borderRadius: radius.medium, backgroundColor: colors.surface },
  lower: { flex: 1, alignItems: 'center', paddingTop: 30 },
  next: { width: 276, height: 90, alignItems: 'center', justifyContent: 'center' },
  nextLabel: {
    width: 180,
    overflow: 'hidden',
    borderRadius: 22,
    fontSize: text.medium,
    lineHeight: 44,
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: colors.active,
  },
  place: { fontSize: text.small, color: colors.surface },
  close: {
    position: 'absolute',
    right: 10,
    width: 30,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: space.small, padding: space.medium },
  kind: {
    paddingHorizontal: space.small,
    borderRadius: radius.small,
    fontSize: text.normal,
    lineHeight: 28,
    color: colors.muted,
    backgroundColor: colors.page,
  },
  chosen: { color: colors.active, backgroundColor: colors.activeGround },
  narrowing: { padding: space.medium, fontSize: text.normal, textAlign: 'center', color: colors.text },
});
