/*
 * Splits the files of a follow-up into photos and videos and shows a link for either kind that is
 * present. A link opens the viewer for its kind with the whole list of that kind. Callers can get
 * both lists from `mediaOf` and pass them on as props.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, radius, space, text } from '../../../core/theme/theme';
import type { FollowAccessory } from '../../../domain/customers/customerOrder';

type Props = { photos: readonly FollowAccessory[]; videos: readonly FollowAccessory[] };

export function FollowMediaLinks({ photos, videos }: Props) {
  // Returns before the container is drawn, so a follow-up without media leaves no empty strip.
  if (!photos.length && !videos.length) return null;
  const lookAt = (viewer: 'PhotoLookModal' | 'VideoLookModal', fileData: Props['photos']) =>
    push(viewer, { fileData, curentIndex: 0 });
  return (
    <View style={styles.links}>
      {photos.length > 0 && (
        <MediaLink icon="tupian" label="图片" onPress={() => lookAt('PhotoLookModal', photos)} />
      )}
      {videos.length > 0 && (
        <MediaLink icon="shipin" label="视频" onPress={() => lookAt('VideoLookModal', videos)} />
      )}
    </View>
  );
}

/**
 * Missing files give two empty lists, never undefined, so `length` can be read at once. Files of
 * another kind land in neither list, and the order is kept: image, video, image gives two photos
 * and one video.
 */
export const mediaOf = (files?: readonly FollowAccessory[] | null) => ({
  photos: files?.filter(({ accessoryEnum }) => accessoryEnum === 'IMAGE') ?? [],
  videos: files?.filter(({ accessoryEnum }) => accessoryEnum === 'VIDEO') ?? [],
});

type LinkProps = { icon: IconName; label: string; onPress: () => void };

/**
 * The slop adds 8 above and below, so the 26 high link can be hit over a height of 42.
 */
const MediaLink = ({ icon, label, onPress }: LinkProps) => (
  <Pressable role="button" hitSlop={8} onPress={onPress} style={styles.link}>
    <IconFont name={icon} size={13} color={colors.active} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  links: { flexDirection: 'row', gap: space.small },
  link: {
    width: 70,
    height: 26,
    flexDirection: 'row',
    gap: space.tiny,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.prompt,
    borderRadius: radius.small,
  },
  label: { fontSize: text.small, color: colors.active },
});
