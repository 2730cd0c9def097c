/*
 * Shows the shared areas of an outlet: a strip of tabs, the pictures of the chosen area and a text
 * below them. The state is the index of the chosen area, which links the tabs, the pictures and
 * the text. Pressing a picture opens the same list of pictures in `LookPhotoModal`. Without areas,
 * the strip and the text are left out and the placeholder remains.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import type { SharedArea } from '../../domain/houses/outlets/outlets';
import { DetailSection } from '../../widgets/details/DetailSection';
import { ImageCarousel } from '../../widgets/media/ImageCarousel';
import { ChoiceTabs } from '../../widgets/page/tabs/ChoiceTabs';

type Props = {
  areas: readonly SharedArea[] | null | undefined;
  /** Shows the number of pictures for each area, even if it is 0. */
  countsNone?: boolean;
  /** Shown instead of pictures. */
  none: string;
  /** Replaces the usual text under the pictures of an area. */
  children?: (area: SharedArea) => ReactNode;
};

/**
 * A name given to the area comes before the name of its kind. An empty custom name is passed over
 * as well.
 */
export const areaName = ({ customName, nameDesc }: SharedArea) => customName || nameDesc || '';

/** The areas that the tenants of an outlet share, one at a time. */
export function SharedAreas({ areas, countsNone, none, children }: Props) {
  // An outlet may have several areas of a kind, or of a name.
  const tabs = (areas ?? []).map((area, id) => {
    // Three pictures add " (3)" to the name. With none the name stands alone, unless `countsNone`
    // asks for " (0)". A missing list of pictures counts as 0.
    const count = area.images?.length ?? 0;
    return { id, name: areaName(area) + (count || countsNone ? ` (${count})` : '') };
  });
  // An index, not a name or a kind, because those may repeat.
  const [chosen, setChosen] = useState(0);
  // The chosen area may be gone after a reload.
  const shown = areas?.[chosen] ? chosen : 0;
  // Undefined when there are no areas, since `shown` is then 0 and points at nothing.
  const area = areas?.[shown];
  // The key on `AreaPictures` mounts it anew for each area, so the carousel can't carry its
  // position over from the previous one. If `children` is missing or returns null, the directions
  // of the area are shown.
  return (
    <DetailSection title="共享区域">
      {tabs.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.tabs}
        >
          <ChoiceTabs tabs={tabs} chosen={shown} onChoose={({ id }) => setChosen(id)} look={look} />
        </ScrollView>
      )}
      <AreaPictures key={shown} area={area} none={none} />
      {area && (
        <View style={styles.words}>
          {children?.(area) ?? <Text style={styles.directions}>{area.directions}</Text>}
        </View>
      )}
    </DetailSection>
  );
}

/**
 * Shared by the carousel and the placeholder, so that the text below doesn't jump when an area
 * without pictures is chosen.
 */
const HEIGHT = 212;

function AreaPictures({ area, none }: { area: SharedArea | undefined; none: string }) {
  const pictures = area?.images ?? [];
  // The carousel and the photo screen both get this array, so the index of a pressed picture fits
  // both. Its order is that of the area's images.
  const urls = pictures.map(({ imgUrl }) => sizedImage(imgUrl, '750x556'));
  // Covers both an outlet without areas and an area without pictures.
  if (!urls.length) {
    return (
      <View style={styles.none}>
        <IconFont name="xiangji" size={20} color={colors.faint} />
        <Text style={styles.noneText}>{none}</Text>
      </View>
    );
  }
  // The child function lays the 付费 mark over the top left corner, and only for areas whose
  // `charge` is `Y`.
  return (
    <ImageCarousel
      imageData={urls}
      imgHeight={HEIGHT}
      badgeStyle={styles.badge}
      onPress={(curentIndex) => push('LookPhotoModal', { imageData: urls, curentIndex, hasSaveImg: true })}
    >
      {() => area?.charge === 'Y' && <Text style={styles.paid}>付费</Text>}
    </ImageCarousel>
  );
}

const look = { tab: { paddingHorizontal: space.medium } };

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: space.medium },
  tabs: { paddingHorizontal: space.medium },
  badge: { bottom: 15 },
  paid: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 36,
    textAlign: 'center',
    fontSize: 13,
    lineHeight: 20,
    color: colors.surface,
    backgroundColor: colors.active,
  },
  none: {
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    backgroundColor: '#ECEFF5',
  },
  noneText: { fontSize: text.medium, color: colors.faint },
  directions: { fontSize: text.normal, lineHeight: 22, color: colors.text },
  words: { paddingTop: space.medium, paddingHorizontal: space.medium },
});
