/*
 * Shows the shared areas of an outlet, each with its name and a description cut to three lines
 * until it is unfolded. The toggle appears only for descriptions above 72 characters, so one of
 * exactly 72, or a missing one, has none.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import type { OutletRecord } from '../../domain/houses/outlets/outlets';
import { FoldToggle } from '../../widgets/buttons/FoldToggle';
import { useReturningFold } from '../../widgets/details/page/useReturningFold';
import { areaName, SharedAreas } from '../blocks/SharedAreas';

/** The number of characters that fit into three lines. */
const LONG = 72;

/** The shared areas. Long descriptions are folded. */
export function OutletAreas({ outlet }: { outlet: OutletRecord }) {
  // The fold state sits outside the render function, so it is common to the areas: unfolding one
  // description also unfolds the others.
  const { isOpen, fold } = useReturningFold();
  return (
    <SharedAreas areas={outlet.websiteShareAreaModelList} none="待拍摄">
      {(area) => (
        <View style={styles.area}>
          <Text style={styles.name}>{areaName(area)}</Text>
          <Text numberOfLines={isOpen ? undefined : 3} style={styles.directions}>
            {area.directions}
          </Text>
          {(area.directions?.length ?? 0) > LONG && <FoldToggle visible={isOpen} onChangeAllow={fold} />}
        </View>
      )}
    </SharedAreas>
  );
}

const styles = StyleSheet.create({
  area: { gap: space.small },
  name: { fontSize: text.medium, fontWeight: 'bold', color: colors.text },
  directions: { fontSize: text.normal, lineHeight: 22, color: colors.text },
});
