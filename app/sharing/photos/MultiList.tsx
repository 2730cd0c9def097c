/*
 * Lets the broker choose among the pictures of the shared item and its codes, saves the chosen
 * ones and then hands over to `offerWechat`. One `choice` serves both grids, so the limit and the
 * numbers run across them. The two codes load independently, and each adds its picture or a tile
 * to retry.
 */
import { StyleSheet, Text } from 'react-native';

import { profileOf } from '../../business/shared-facts/profile';
import { useMiniProgramCode, useShopCode } from '../../business/sharing/useMiniProgramCode';
import { sizedImage } from '../../core/http/pictureAddress';
import { backAt } from '../../core/navigation/frontScreen';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { settings } from '../../core/settings';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import { toastFailure } from '../../core/toast';
import type { SharedPicture } from '../../domain/sharing';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { Avatar } from '../../widgets/media/Avatar';
import { saveAllToAlbum } from '../../widgets/media/saveToAlbum';
import { Page } from '../../widgets/page/Page';
import { MissingCode } from './MissingCode';
import { offerWechat } from './offerWechat';
import { PhotoFooter } from './PhotoFooter';
import { PhotoTiles } from './PhotoTiles';
import { useChosenPhotos } from './useChosenPhotos';

/**
 * Used for looking at a photo and for saving it, so the broker sees the same size that goes to the
 * album.
 */
const SIZE = '1080x800';

/** Saves several pictures to the album at once, for the broker to send in WeChat himself. */
export function MultiList({ navigation, route: { key, params: sharing } }: ScreenProps<'MultiList'>) {
  const { personInfo, wechatCard } = sharing;
  const choice = useChosenPhotos();
  const { whileBusy } = useBusy('正在保存图片');
  const photos = profileOf(sharing).pictures;
  const itemCode = useMiniProgramCode(sharing);
  const shopCode = useShopCode(personInfo.shortId);
  // The logo comes only together with the code of the item. With both codes there are three
  // pictures, with the shop code alone just one.
  const others: SharedPicture[] = [
    ...(itemCode.code ? [settings.logo, itemCode.code] : []),
    ...(shopCode.code ? [shopCode.code] : []),
  ].map((imgUrl) => ({ imgUrl }));
  // A code that is still loading, or that is empty without a failure, gets neither a picture nor a
  // tile to retry.
  const missing = [itemCode, shopCode].filter(({ part }) => part.hasFailed);

  async function save() {
    const urls = choice.chosen.map(({ imgUrl }) => sizedImage(imgUrl, SIZE));
    // After a failure, which is shown as a toast, `saved` is undefined and the work ends here. 0
    // is a result of its own and goes on, because `offerWechat` has a message for it.
    const saved = await whileBusy((signal) => saveAllToAlbum(urls, signal)).catch(toastFailure);
    if (saved === undefined) return;
    // The question that follows belongs to this screen, so it waits for `backAt` with the key of
    // this route.
    await backAt(key);
    // If five were chosen and three saved, this passes 3 and 2. Declining leaves the screen.
    await offerWechat(sharing, saved, urls.length - saved, navigation.goBack);
  }

  // Codes are shown whole because a cropped code couldn't be scanned. The badge compares
  // addresses, so the avatar appears on the shop code but not on the logo or the code of the item.
  return (
    <Page title="选择图片" footer={<PhotoFooter choice={choice} onConfirm={() => void save()} />}>
      <ScrollView contentContainerStyle={styles.page}>
        {!!photos.length && <Text style={styles.title}>房源图片</Text>}
        <PhotoTiles photos={photos} choice={choice} viewSize={SIZE} />
        <Text style={styles.title}>其它图片</Text>
        <PhotoTiles
          photos={others}
          choice={choice}
          viewSize={SIZE}
          isWhole
          badge={({ imgUrl }) =>
            imgUrl === shopCode.code && (
              <Avatar url={wechatCard.squarePhotoUrl || personInfo.photoUrl} size={36} />
            )
          }
        >
          {missing.map(({ part }, index) => (
            <MissingCode key={index} onPress={part.retry} />
          ))}
        </PhotoTiles>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { padding: 10 },
  title: {
    paddingVertical: space.small,
    paddingHorizontal: 5,
    fontSize: text.medium,
    fontWeight: '500',
    color: colors.text,
  },
});
