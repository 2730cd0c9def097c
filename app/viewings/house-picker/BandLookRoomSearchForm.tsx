/*
 * Draws a foldable search form and turns what was typed or picked into query fields for its
 * parent. The type chooses an entry of kinds, which holds both the rows to draw and the function
 * that makes the query. Both kinds use the same form state, each only a part of it. Nothing
 * reaches the parent until the search button is pressed; then the query goes out through onSearch
 * and the form folds.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { openPicker } from '../../core/navigation/openPicker';
import { colors, space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { FoldToggle } from '../../widgets/buttons/FoldToggle';
import { FooterButtons } from '../../widgets/forms/FooterButtons';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { useForm } from '../../widgets/forms/useForm';

/**
 * Gardens, buildings and outlets are kept as pairs: the name is what the row shows, and the id
 * marks the selected entry when the picker opens again.
 */
type Wanted = {
  gardenId: string;
  gardenName: string;
  buildingId: string;
  buildingName: string;
  websiteId: string;
  websiteName: string;
  /** A room's number, or a product's name */
  text: string;
};

const nothing: Wanted = {
  gardenId: '',
  gardenName: '',
  buildingId: '',
  buildingName: '',
  websiteId: '',
  websiteName: '',
  text: '',
};
/**
 * Id and name are emptied together, so that neither is left behind without the other.
 */
const anyBuilding = { buildingId: '', buildingName: '' };
const anyOutlet = { websiteId: '', websiteName: '' };
/**
 * Buildings and outlets are looked up within a garden, so clearing the garden row clears them as
 * well.
 */
const anywhere = { gardenId: '', gardenName: '', ...anyBuilding, ...anyOutlet };

/**
 * The part of the garden row that both kinds share. Each adds its own open, because they search
 * gardens under different paths. The const assertion keeps kind a literal instead of a plain
 * string.
 */
const garden = {
  label: '楼盘',
  kind: 'pick',
  nameField: 'gardenName',
  placeholder: '请输入楼盘名',
  cleared: anywhere,
} as const;

type Kind = {
  rows: FormRow<Wanted>[];
  /** Every field, so that an emptied one no longer narrows the list. */
  query: (wanted: Wanted) => object;
};

const kinds: Record<'RENT' | 'SHARE', Kind> = {
  RENT: {
    rows: [
      {
        ...garden,
        // A building chosen before belongs to the old garden, so it is emptied in the same change
        // that sets the new one.
        open: ({ gardenId }, change) =>
          openPicker(
            'RadioSearchGarden',
            {
              title: '请输入楼盘名',
              url: '/security/room/room/queryBandLookRoomGarden',
              type: 'office',
              typeText: '搜索楼盘名称',
              selected: gardenId,
            },
            ({ id, name }) => change({ gardenId: id, gardenName: name, ...anyBuilding }),
          ),
      },
      {
        label: '楼栋',
        kind: 'pick',
        nameField: 'buildingName',
        placeholder: '请输入楼栋名称',
        cleared: anyBuilding,
        open({ gardenId, buildingId }, change) {
          // Buildings are looked up by gardenId, so without a garden a toast asks for one and no
          // picker opens.
          if (!gardenId) return globalToast.show('请输入楼盘名');
          openPicker(
            'RadioSearchGarden',
            {
              title: '请输入楼栋名称',
              url: '/security/room/room/queryBandLookRoomBuilding',
              params: { gardenId },
              type: 'build',
              typeText: '搜索楼栋名称',
              selected: buildingId,
            },
            ({ id, name }) => change({ buildingId: id, buildingName: name }),
          );
        },
      },
      { label: '房号', kind: 'text', field: 'text', placeholder: '请输入房号', maxLength: 50 },
    ],
    // This search goes by the names and not by the ids, which only serve the pickers here. The
    // free text is sent as the room number.
    query: ({ gardenName, buildingName, text }) => ({
      gardenName,
      buildingName,
      roomNumber: text,
      roomNo: '',
    }),
  },
  SHARE: {
    rows: [
      {
        ...garden,
        open: ({ gardenId }, change) =>
          openPicker(
            'RadioSearchGarden',
            {
              title: '请输入楼盘名',
              url: '/openapi/combo/garden/queryGardensForLocalPerfect',
              type: 'shareGarden',
              typeText: '搜索楼盘名称',
              selected: gardenId,
            },
            ({ id, name }) => change({ gardenId: id, gardenName: name }),
          ),
      },
      {
        label: '网点',
        kind: 'pick',
        nameField: 'websiteName',
        placeholder: '请输入网点信息',
        cleared: anyOutlet,
        // Unlike a building, an outlet can be picked before a garden; gardenId then goes along
        // empty.
        open: ({ gardenId, websiteId }, change) =>
          openPicker(
            'RadioSearchGarden',
            {
              title: '请输入网点信息',
              url: '/security/website/shareOffice/queryWebsiteByName',
              params: { gardenId },
              type: 'website',
              keywordType: 'name',
              typeText: '搜索网点名称',
              selected: websiteId,
            },
            ({ id, name }) => change({ websiteId: id, websiteName: name }),
          ),
      },
      { label: '房源名称', kind: 'text', field: 'text', placeholder: '请输入房源名称', maxLength: 50 },
    ],
    // Here the ids are sent and the free text is the product's name, whereas RENT sends names and
    // a room number.
    query: ({ gardenId, websiteId, text }) => ({ gardenId, websiteId, name: text, roomNo: '' }),
  },
};

type Props = { type: keyof typeof kinds; onSearch: (query: object) => void };

/** Narrows the list of houses under it. It folds away once it has searched. */
export function BandLookRoomSearchForm({ type, onSearch }: Props) {
  const { rows, query } = kinds[type];
  // The state lives here and not in the rows, so what was entered survives folding, which unmounts
  // them.
  const { form, change, reset } = useForm(nothing);
  const [isUnfolded, setIsUnfolded] = useState(true);

  // The keyboard is closed first, since folding removes the text field it may belong to.
  function searchForm() {
    Keyboard.dismiss();
    onSearch(query(form));
    setIsUnfolded(false);
  }

  // The clear button only empties the fields. The parent hears nothing of it, so the list keeps
  // its last search until the search button is pressed.
  return (
    <View>
      {isUnfolded && (
        <View style={styles.form}>
          <FormRows rows={rows} form={form} onChange={change} />
          <FooterButtons
            buttons={[
              { text: '清空', isMinor: true, onPress: reset },
              { text: '查询', onPress: searchForm },
            ]}
          />
        </View>
      )}
      <FoldToggle visible={isUnfolded} onChangeAllow={setIsUnfolded} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: space.medium, backgroundColor: colors.surface },
});
