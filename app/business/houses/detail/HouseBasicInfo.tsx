/*
 * Shows the facts of a house in two sections, the second of which can be unfolded. The catalogues
 * name the facts and their order, and `table` turns those names into cells, either from the plain
 * `facts` or from the components drawn here. Masked facts go through `useLooks`, which hands what
 * it uncovers to `onLook`. The parent then has to pass the updated record back as `house` for the
 * tables to show it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { isClosed, isOfficeOrShop } from '../../../domain/houses/roomStates';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { type Fact, FactTable } from '../../../widgets/details/FactTable';
import { NextFrame } from '../../../widgets/details/NextFrame';
import { useBusinessInfo } from '../building/useBusinessInfo';
import { buildingFacts } from './info/buildingFacts';
import {
  basicLines,
  detailedLines,
  type DrawnName,
  furtherParts,
  hiddenFacts,
  labelOf,
  type Line,
} from './info/catalogues';
import { facts } from './info/facts';
import { useLooks } from './info/looks';
import { RoomKey, RoomNumber } from './info/MaskedFact';
import { ShopFeatures } from './info/ShopFeatures';

type Props = {
  house: RoomRecord;
  /** Gets the facts that the broker has looked up, to put them into the record. */
  onLook: (uncovered: Partial<RoomRecord>) => void;
  /** Shows a button that copies the house as a text. */
  onCopy?: () => void;
  /** Called when the broker opens or closes the further facts. */
  onUnfold?: () => void;
};

/** The facts of a house. Which ones depends on its use, and on whether it is to let or for sale. */
export function HouseBasicInfo({ house, onLook, onCopy, onUnfold }: Props) {
  // The further parts are mounted only while this is true, so their tables aren't built for a
  // broker who never unfolds them.
  const [isOpen, setIsOpen] = useState(false);
  // The callback alone isn't enough: the house must also be an office or shop and must not be
  // closed.
  const canCopy = !!onCopy && isOfficeOrShop(house) && !isClosed(house);

  const { record: business } = useBusinessInfo(house);
  // `look` is called while rendering and returns the handler for a press, so `look('room')`
  // doesn't look anything up yet. `answer` has to stay in the output below, as it is what the hook
  // wants shown.
  const { look, answer } = useLooks(house, onLook);
  const hidden = hiddenFacts(house);
  // These facts need a component, a press handler or the separately loaded business record, which
  // `facts` can't supply from the house alone. The entries of `buildingFacts` come after the
  // number and the key and would replace them under an equal name.
  const drawn: Partial<Record<DrawnName, Omit<Fact, 'label'>>> = {
    房号: { content: <RoomNumber house={house} onPress={look('room')} /> },
    钥匙: { content: <RoomKey house={house} onPress={look('key')} /> },
    ...buildingFacts(business),
    配套特色: { content: <ShopFeatures offered={house.roomShopModel?.shopFeaturesTypeEnumDesc} /> },
  };
  // Keeps the nesting of the catalogue: each line of names becomes one line of cells in the same
  // order.
  const table = (lines: Line[]) =>
    lines.map((line) =>
      line.map((name): Fact => {
        // `facts` is asked first, so a name present in both places would never reach `drawn`. A
        // name in neither gives undefined, which spreads to nothing and leaves a cell with just
        // its label.
        const fact = name in facts ? facts[name as keyof typeof facts](house) : drawn[name as DrawnName];
        // The fact is spread last, so its own `shown` overrules the list of hidden names. With a
        // hidden name, a fact `{ shown: true }` would still appear.
        return { label: labelOf(name), shown: !hidden.includes(name), ...fact };
      }),
    );

  // The last line of the detailed table depends on the state of the house: a closed one shows
  // 转无效时间, any other 拓房时间.
  return (
    <>
      <DetailSection
        title="基础信息"
        more={canCopy ? { text: '复制房源信息', icon: 'fuzhi', press: onCopy } : undefined}
      >
        <FactTable facts={table(basicLines(house))} />
      </DetailSection>
      <NextFrame>
        <DetailSection tab="详细" title="详细信息">
          <View style={styles.parts}>
            <FactTable
              facts={table([...detailedLines(house), [isClosed(house) ? '转无效时间' : '拓房时间']])}
            />
            {isOpen &&
              furtherParts(house).map(({ title, lines }) => (
                <View key={title ?? ''} style={styles.part}>
                  {!!title && <Text style={styles.title}>{title}</Text>}
                  <FactTable facts={table(lines)} />
                </View>
              ))}
          </View>
          <ThemedButton
            type="view"
            style={styles.more}
            onPress={() => {
              setIsOpen(!isOpen);
              // The callback isn't told the new state, and it runs for folding as well as for
              // unfolding.
              onUnfold?.();
            }}
          >
            <Text style={styles.moreText}>{isOpen ? '收起更多' : '查看更多'}</Text>
            <IconFont name={isOpen ? 'jiantoushang' : 'jiantouzuo1'} size={12} color={colors.active} />
          </ThemedButton>
        </DetailSection>
      </NextFrame>
      {answer}
    </>
  );
}

const styles = StyleSheet.create({
  parts: { gap: 10 },
  part: { gap: 10 },
  title: {
    marginTop: space.small,
    paddingHorizontal: space.medium,
    fontSize: text.medium,
    fontWeight: 'bold',
    color: colors.text,
  },
  more: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.tiny,
    marginTop: space.medium,
    paddingHorizontal: space.medium,
    paddingVertical: space.tiny,
  },
  moreText: { fontSize: 13, color: colors.active },
});
