import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { colors, space, text } from '../../core/theme/theme';
import type { GardenStatistics } from '../../domain/houses/gardenRecords';
import { useRecord } from '../../widgets/details/useRecord';
import { StatusView } from '../../widgets/page/status/StatusView';
import { SummaryCard } from './SummaryCard';
import { houseOffers, outletOffer } from './summaryFacts';

type Props = { garden: GardenStatistics; gardenId: string; type?: 'NORMAL' | 'SHARE' };

/** Its name and what is to be had in it. */
export function BuildingSummary({ garden, gardenId, type }: Props) {
  return (
    <SummaryCard title={garden.gardenName}>
      {type === 'NORMAL' && (
        <View style={styles.halves}>
          {houseOffers(garden).map((offer) => (
            <Offer key={offer.count} {...offer} />
          ))}
        </View>
      )}
      {type === 'SHARE' && <Outlets gardenId={gardenId} />}
    </SummaryCard>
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
  halves: { flexDirection: 'row', gap: space.small },
  offer: { flex: 1, gap: space.tiny },
  count: { fontSize: text.small, color: colors.muted },
  price: { fontSize: text.medium, color: colors.price },
});
