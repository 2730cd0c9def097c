/*
 * Fills the card below the pictures with what the building offers. For NORMAL these are the houses
 * for rent and for sale, taken from the statistics passed in; for SHARE they are the shared
 * offices, which Outlets requests by itself. While the statistics have no record, their section
 * appears for either type, so that loading or failure can be seen.
 */
import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { NARROWNESS } from '../../core/theme/ScreenRatio';
import { colors, space, text } from '../../core/theme/theme';
import type { GardenStatistics } from '../../domain/houses/buildings/gardenRecords';
import { firstName } from '../../domain/houses/names';
import { DetailSection } from '../../widgets/details/DetailSection';
import { orBlank } from '../../widgets/details/orBlank';
import { type RecordQuery, useRecord } from '../../widgets/details/useRecord';
import { SummaryCard } from './SummaryCard';
import { houseOffers, outletOffer } from './summaryFacts';

type Props = { query: RecordQuery<GardenStatistics>; gardenId: string; type?: 'NORMAL' | 'SHARE' };

/**
 * With a record but no type, only the title is left. The text of the count can serve as key,
 * because the two offers begin with different words.
 */
export function BuildingSummary({ query, gardenId, type }: Props) {
  return (
    <SummaryCard title={firstName(query.record?.gardenName)}>
      {(type === 'NORMAL' || !query.record) && (
        <DetailSection query={query}>
          {(garden) => (
            <View style={styles.halves}>
              {houseOffers(garden).map((offer) => (
                <Offer key={offer.count} {...offer} />
              ))}
            </View>
          )}
        </DetailSection>
      )}
      {type === 'SHARE' && <Outlets gardenId={gardenId} />}
    </SummaryCard>
  );
}

/**
 * A component of its own, so that its request is made only for SHARE; a hook must not be called
 * under a condition.
 */
function Outlets({ gardenId }: { gardenId: string }) {
  const outlets = orBlank(useRecord(APIS.getWebsiteSimpleInfoByGardenId, { gardenId }));
  return <DetailSection query={outlets}>{(summary) => <Offer {...outletOffer(summary)} />}</DetailSection>;
}

/**
 * A missing or empty price leaves out its line, as in '在租房源0套'.
 */
const Offer = ({ count, price }: { count: string; price?: string }) => (
  <View style={styles.offer}>
    <Text style={styles.count}>{count}</Text>
    {!!price && <Text style={styles.price}>{price}</Text>}
  </View>
);

const styles = StyleSheet.create({
  halves: { flexDirection: 'row', gap: space.small },
  offer: { flex: 1, gap: space.tiny },
  count: { fontSize: text.small * NARROWNESS, color: colors.muted },
  price: { fontSize: text.medium * NARROWNESS, color: colors.price },
});
