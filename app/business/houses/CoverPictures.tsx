import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, text } from '../../core/theme/theme';
import type { RecordQuery } from '../../widgets/details/useRecord';
import { ImageCarousel } from '../../widgets/media/ImageCarousel';
import { StatusView } from '../../widgets/page/status/StatusView';

type Props = {
  urls: string[];
  /** Needed if the pictures are loaded separately from the building. */
  query?: Pick<RecordQuery<unknown>, 'isLoading' | 'status' | 'retry'>;
  /** The text if there are no pictures, in place of a camera. */
  none?: string;
  /** A card covers the lower edge of the pictures. */
  isUnderCard?: boolean;
  onPress: (index: number) => void;
};

/** The top of a building's page. Also fills its place if there are no pictures. */
export const CoverPictures = ({ urls, query, none, isUnderCard, onPress }: Props) =>
  urls.length ? (
    <ImageCarousel imageData={urls} onPress={onPress} badgeStyle={isUnderCard && styles.badge} />
  ) : (
    <View style={styles.none}>
      {query && (query.isLoading || query.status) ? (
        <StatusView small loading={query.isLoading} status={query.status} onRetry={query.retry} />
      ) : (
        <>
          {!none && <IconFont name="xiangji" size={20} color={colors.faint} />}
          <Text style={styles.text}>{none ?? '待拍摄'}</Text>
        </>
      )}
    </View>
  );

const styles = StyleSheet.create({
  badge: { bottom: 40 },
  none: {
    height: 278,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    backgroundColor: '#ECEFF5',
  },
  text: { fontSize: text.medium, color: colors.faint },
});
