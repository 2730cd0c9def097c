import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { colors, radius, shadow, space, text } from '../../core/theme/theme';
import type { GardenStatistics } from '../../domain/gardenRecords';
import { useRecord } from '../../widgets/details/useRecord';
import { StatusView } from '../../widgets/lists/StatusView';
import { houseOffers, outletOffer } from './summaryFacts';

type Props = { garden: GardenStatistics; gardenId: string; type?: 'NORMAL' | 'SHARE' };

/** Its name and what is to be had in it, on a card that reaches into the pictures. */
export function BuildingSummary({ garden, gardenId, type }: Props) {
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.name}>
        {garden.gardenName?.split(/[,，]/)[0]}
      </Text>
      {type === 'NORMAL' && (
        <View style={styles.halves}>
          {houseOffers(garden).map((offer) => (
            <Offer key={offer.count} {...offer} />
          ))}
        </View>
      )}
      {type === 'SHARE' && <Outlets gardenId={gardenId} />}
    </View>
  );
}

function Outlets({ gardenId }: { gardenId: string }) {
  const { record, isLoading, status, retry } = useRecord(APIS.getWebsiteSimpleInfoByGardenId, { gardenId });
  if (isLoading || status) {
    return <StatusView small loading={isLoading} status={status} onRetry={retry} />;
  }
  return <Offer {...outletOffer(record ?? {})} />;
}

const Offer = ({ count, price }: { count: string; price?: string }) => (
  <View style={styles.offer}>
    <Text style={styles.count}>{count}</Text>
    {!!price && <Text style={styles.price}>{price}</Text>}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: space.small,
    marginTop: -30,
    marginHorizontal: 12,
    marginBottom: space.medium,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  name: { fontSize: text.title, fontWeight: 'bold', color: colors.text },
  halves: { flexDirection: 'row', gap: space.small },
  offer: { flex: 1, gap: space.tiny },
  count: { fontSize: text.small, color: colors.muted },
  price: { fontSize: text.medium, color: colors.price },
});
