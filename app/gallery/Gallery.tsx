/*
 * Lists the sample sections and shows one of them when its name arrives as a route parameter. One
 * table drives it all: its keys label the rows, travel in the route when a row is pressed, and
 * become the title of the opened section. A section is pushed on the same route as the list, so
 * going back from it returns to the list.
 */
import { type ComponentType, createElement } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { push } from '../core/navigation/navigation';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { IconFont } from '../core/theme/IconFont';
import { ScrollView } from '../core/theme/ScrollView';
import { colors, space, text } from '../core/theme/theme';
import { Page } from '../widgets/page/Page';

/** Each section is loaded when it is opened. */
const sections: Record<string, () => ComponentType<{ title: string }>> = {
  // The require runs only when its function is called. Its path has to be written out in full, as
  // Metro finds the modules to bundle by reading literal paths. The rows appear in the order of
  // these entries.
  页面: () => require('./widgets/PageSamples').PageSamples,
  按钮: () => require('./widgets/ButtonSamples').ButtonSamples,
  弹窗: () => require('./widgets/DialogSamples').DialogSamples,
  列表: () => require('./widgets/ListSamples').ListSamples,
  // MediaDetail pushes this key by name to open itself again. If the key were renamed only here,
  // its button would open the list instead. It takes no title and shows the name of its record.
  详情: () => require('./details/MediaDetail').MediaDetail,
  带标签页的详情: () => require('./details/TabbedDetail').TabbedDetail,
  选择: () => require('./widgets/PickerSamples').PickerSamples,
  搜索: () => require('./widgets/SearchSamples').SearchSamples,
  筛选: () => require('./widgets/FilterSamples').FilterSamples,
  单击筛选: () => require('./houses/BriefFilterSamples').BriefFilterSamples,
  共享办公: () => require('./houses/OutletSamples').OutletSamples,
  房源行: () => require('./houses/HouseRowSamples').HouseRowSamples,
  老房源列表: () => require('./houses/OlderListSamples').OlderListSamples,
  带看: () => require('./viewings/ViewingSamples').ViewingSamples,
  笔记和实勘: () => require('./houses/SurveyNoteSamples').SurveyNoteSamples,
  分享: () => require('./sharing/SharingSamples').SharingSamples,
  微名片: () => require('./sharing/CardSamples').CardSamples,
  海报: () => require('./sharing/PosterSamples').PosterSamples,
  关联客户: () => require('./viewings/RelateCustomerSample').RelateCustomerSample,
  // FormSamples hands its title on as the record of its form, so this key names that too.
  表单: () => require('./forms/FormSamples').FormSamples,
  多变的表单: () => require('./forms/customer/CustomerForm').CustomerForm,
  没有记录的表单: () => require('./forms/FailedForm').FailedForm,
  理由与证据: () => require('./forms/ReasonSample').ReasonSample,
  上传: () => require('./widgets/UploadSamples').UploadSamples,
  媒体: () => require('./widgets/MediaSamples').MediaSamples,
  网页: () => require('./widgets/WebSamples').WebSamples,
  图标: () => require('./theme/IconSamples').IconSamples,
  颜色: () => require('./theme/ColorSamples').ColorSamples,
  长列表: () => require('./widgets/LongList').LongList,
};

/** Shows every shared widget in all its states. */
export function Gallery({ route }: ScreenProps<'Gallery'>) {
  const section = route.params?.section;
  // A missing or unknown name falls through to the list. The first call loads the module and later
  // ones get it from the cache, so each render yields the same component type; with a new type
  // each time, React would remount the section and lose its state.
  if (section && section in sections) return createElement(sections[section](), { title: section });

  return (
    <Page title="组件">
      <ScrollView>
        {Object.keys(sections).map((name) => (
          <Pressable
            key={name}
            role="button"
            onPress={() => push('Gallery', { section: name })}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text style={styles.name}>{name}</Text>
            <IconFont name="jiantou" size={12} color={colors.faint} />
          </Pressable>
        ))}
      </ScrollView>
    </Page>
  );
}

/**
 * The name takes the width that the arrow leaves, which keeps the arrows at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  pressed: { backgroundColor: colors.page },
  name: { flex: 1, fontSize: text.medium, color: colors.text },
});
