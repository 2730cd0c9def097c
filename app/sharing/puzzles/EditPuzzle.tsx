/*
 * Shows the chosen photos below each other in a scrolling page, in a grid picked by their number.
 */
import { StyleSheet } from 'react-native';

import { type PhotoLayout, PhotoGrid } from '../../business/sharing/PhotoGrid';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ScrollView } from '../../core/theme/ScrollView';
import { Page } from '../../widgets/page/Page';

/**
 * Counted in the heights below and also given to the grid, so both must agree: two rows of 250
 * need 510.
 */
const GAP = 10;

/** For one photo, two photos and so on. */
const layouts: PhotoLayout[] = [
  { rows: [1], height: 250 },
  { rows: [1, 1], height: 2 * 250 + GAP },
  { rows: [1, 1, 1], height: 3 * 170 + 2 * GAP },
  { rows: [2, 2], height: 2 * 250 + GAP },
  { rows: [2, 2, 2], height: 3 * 250 + 2 * GAP },
];

export function EditPuzzle({ route }: ScreenProps<'EditPuzzle'>) {
  const { selectPic, title } = route.params;
  // Three photos take `layouts[2]`, 530 high. With none or more than five there is no layout, and
  // the page stays empty.
  const layout = layouts[selectPic.length - 1];
  return (
    <Page title={title} background="#f7f7f7">
      <ScrollView contentContainerStyle={styles.photos}>
        {!!layout && <PhotoGrid photos={selectPic} layout={layout} gap={GAP} />}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ photos: { paddingVertical: 20, paddingHorizontal: 15 } });
