/*
 * Lists the shop features known to the server and strikes through those whose name isn't in
 * `offered`; if `offered` is missing, that applies to the whole list.
 */
import { StyleSheet, Text } from 'react-native';

import { APIS } from '../../../../core/http/apis';
import { colors, text } from '../../../../core/theme/theme';
import { useRecord } from '../../../../widgets/details/useRecord';

/** All features that a shop can have. Those that this one lacks are struck through. */
export function ShopFeatures({ offered }: { offered: readonly string[] | null | undefined }) {
  // Until the list has arrived `features` can be undefined, and the text stays empty.
  const { record: features } = useRecord(APIS.getShopFeaturesTypeEnum, {});
  return (
    <Text style={styles.features}>
      {features?.map(({ id, name }) => (
        <Text key={String(id)} style={!offered?.includes(name) && styles.missing}>
          {name}、
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  features: { flex: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
  missing: { color: '#D5D7DB', textDecorationLine: 'line-through' },
});
