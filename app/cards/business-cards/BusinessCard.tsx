/*
 * Shows the broker's business card in a pager, with a strip of all designs below it, and shares
 * the chosen one. `currentIndex` ties these together: pager and strip both set it, and it decides
 * which page is captured, how high the picture is and what is reported on sending. The width on
 * the screen follows the room on the page, while the size of the shared picture depends only on
 * the design. Until the card has loaded, a status with a retry takes the place of both, and
 * sharing is disabled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DrawingContext } from '../../business/posters/drawing';
import { LEAST_WIDTH } from '../../business/sharing/capture/pictureSize';
import { useDrawnPicture } from '../../business/sharing/capture/useDrawnPicture';
import { screen } from '../../core/native/metrics';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Pager } from '../../widgets/media/Pager';
import { Page, usePageRoom } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { openShareActionBar } from '../openShareActionBar';
import { useBusinessCard } from '../useBusinessCard';
import { CardStrip, STRIP_HEIGHT } from './CardStrip';
import { CardTemplate, FULL_WIDTH } from './CardTemplate';
import { CARD_WIDTH } from './cardTemplateData';
import { cardDesigns } from './designs/cardDesigns';
import { friendCard } from './friendCard';

/**
 * Decides three things on low screens: no space above the card, a card of at most 94 % of the full
 * width, and automatic margins above and below it.
 */
const isLow = screen.height <= 736;
/**
 * 30 points on a phone 375 wide, and in proportion on others.
 */
const ABOVE = isLow ? 0 : (30 * screen.width) / 375;

/** In points. Androids enlarge what they show, so that customers would get a smaller card blurred. */
const LEAST = 200;

/**
 * Measured over all designs, so that the width stays the same when the broker turns to another
 * one.
 */
const highest = Math.max(...cardDesigns.map(({ height }) => height));

/**
 * The card is a little smaller on low screens, and so small that the highest one ends above the strip, between
 * whatever bars the phone has. The picture for customers always has the same size.
 */
function widthIn(pageRoom: number) {
  // On a phone 375 wide and higher than 736, a `pageRoom` of 700 leaves 700 - 30 - 110 = 560 for
  // the card.
  const room = pageRoom - ABOVE - STRIP_HEIGHT;
  // The second value is the width at which the highest design just fills `room`, since a card's
  // height grows in proportion to its width.
  const width = Math.min(FULL_WIDTH * (isLow ? 0.94 : 1), (room * CARD_WIDTH) / highest);
  // `LEAST` is applied last and so wins over the room: where only 180 would fit, the card is still
  // 200 wide.
  return Math.floor(Math.max(width, LEAST));
}

/** The broker's business card in one design at a time, to be sent. */
export function BusinessCard({ route: { params } }: ScreenProps<'BusinessCard'>) {
  // The list of designs passes the place that was tapped. Without it the first design is shown.
  const [currentIndex, setCurrentIndex] = useState(params?.posterIndex ?? 0);
  const { person, card, code, codePart } = useBusinessCard();
  // The hooks below run on every render, also before the card has loaded, so they need an object
  // to read from.
  const wechatCard = card.record ?? {};
  const width = widthIn(usePageRoom());
  const { height } = cardDesigns[currentIndex];
  // The height is scaled by the same factor as the width, so the picture keeps the proportions of
  // the chosen design whatever `width` is on this phone.
  const { picture, drawing, upload, save, isBusy } = useDrawnPicture({
    // Only a shop that is bound has a code.
    part: wechatCard.bindingNumber ? codePart : undefined,
    size: { width: LEAST_WIDTH, height: Math.round((height * LEAST_WIDTH) / CARD_WIDTH) },
    name: 'my001',
    busyText: '正在生成图片',
  });

  const share = () =>
    openShareActionBar({
      upload,
      save,
      broker: { wechatCard, personInfo: person },
      cardWith: (thumbnail) => friendCard(wechatCard, person, thumbnail),
      onSend(platform) {
        // Both reports are sent on each hand-over: one names the platform, the other the design,
        // counted from 1, so index 0 is reported as 1.
        sendBuryingPointAndSave('MARKETING', 'SMALL_CARD', 'CONFIRM_SHARE', { 分享平台: platform });
        sendBuryingPointAndSave('营销工具', '微名片', '微名片序号', { 微名片的序号: currentIndex + 1 });
      },
    });

  // Only the current page gets the `picture` ref, so the neighbours that the pager may draw are
  // never captured. `isBusy` switches the template to its form for customers while the picture is
  // being made.
  return (
    <Page
      title="我的微名片"
      background={colors.page}
      right={
        <ThemedButton type="text" width="auto" disabled={!card.record} onPress={() => void share()}>
          分享
        </ThemedButton>
      }
    >
      {!card.record ? (
        <StatusView status={card.status} loading={!card.status} onRetry={card.retry} />
      ) : (
        <>
          <DrawingContext value={drawing}>
            <Pager
              count={cardDesigns.length}
              index={currentIndex}
              onIndexChange={setCurrentIndex}
              style={styles.pager}
              draw={(index) => (
                <View
                  ref={index === currentIndex ? picture : undefined}
                  collapsable={false}
                  style={styles.card}
                >
                  <CardTemplate
                    design={cardDesigns[index]}
                    card={wechatCard}
                    code={code}
                    isForCustomers={isBusy}
                    onEdit={(source) => push('UserCardEdit', { source })}
                    width={width}
                  />
                </View>
              )}
            />
          </DrawingContext>
          <CardStrip index={currentIndex} card={wechatCard} code={code} onChoose={setCurrentIndex} />
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1, paddingTop: ABOVE },
  card: { alignSelf: 'center', marginVertical: isLow ? 'auto' : 0 },
});
