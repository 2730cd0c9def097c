import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { screen } from '../../core/native/metrics';
import { push } from '../../core/navigation/navigation';
import { colors, radius, space } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { useBusinessCard } from '../useBusinessCard';
import { CardThumbnail } from './CardThumbnail';
import { cardDesigns } from './designs/cardDesigns';

const WIDTH = Math.floor((screen.width - 3 * space.medium) / 2);

export function BusinessCardList() {
  const { card, code } = useBusinessCard();
  const { record } = card;

  function open(posterIndex: number) {
    push('BusinessCard', { posterIndex });
    void sendBuryingPointAndSave('MARKETING', 'SMALL_CARD', '选择模板', {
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
        <ScrollView contentContainerStyle={styles.cards}>
          {cardDesigns.map((design, index) => (
            <Pressable
              key={design.name}
              role="button"
              accessibilityLabel={`模板${index + 1}`}
              onPress={() => open(index)}
              style={styles.card}
            >
              <CardThumbnail design={design} card={record} code={code} width={WIDTH} />
            </Pressable>
          ))}
        </ScrollView>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.medium,
    padding: space.medium,
  },
  card: {
    width: WIDTH,
    overflow: 'hidden',
    borderRadius: radius.medium,
    boxShadow: '0 2px 8px rgba(19, 29, 53, 0.12)',
  },
});
