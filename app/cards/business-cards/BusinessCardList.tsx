/*
 * Lists the designs of the business card, each as a small preview with the broker's own data.
 * Tapping one opens it in `BusinessCard` by its place in `cardDesigns`; the button in the title
 * bar opens the form for the card's texts. Until there is a record, a status with a retry is shown
 * instead.
 */
import { StyleSheet } from 'react-native';

import { DesignList } from '../../business/posters/DesignList';
import { push } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { useBusinessCard } from '../useBusinessCard';
import { CardThumbnail } from './CardThumbnail';
import { cardDesigns } from './designs/cardDesigns';

export function BusinessCardList() {
  const { card, code } = useBusinessCard();
  const { record } = card;

  // `posterIndex` is the place in `cardDesigns`, which `BusinessCard` uses too, so both have to
  // keep the same order. The report counts from 1: place 0 becomes 选择模板1.
  function open(posterIndex: number) {
    push('BusinessCard', { posterIndex });
    sendBuryingPointAndSave('MARKETING', 'SMALL_CARD', '选择模板', {
      选择模板: `选择模板${posterIndex + 1}`,
    });
  }

  return (
    <Page
      title="我的微名片"
      background={colors.page}
      right={
        <ThemedButton type="text" width="auto" onPress={() => push('UserCardEdit')}>
          编辑
        </ThemedButton>
      }
    >
      {!record ? (
        <StatusView status={card.status} loading={!card.status} onRetry={card.retry} />
      ) : (
        <DesignList
          designs={cardDesigns}
          kind="模板"
          preview={(design, width) => (
            <CardThumbnail design={design} card={record} code={code} width={width} />
          )}
          onOpen={open}
          previewStyle={styles.card}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ card: { boxShadow: '0 2px 8px rgba(19, 29, 53, 0.12)' } });
