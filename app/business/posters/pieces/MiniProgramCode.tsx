import { StyleSheet, View } from 'react-native';

import { PosterPicture } from '../PosterPicture';

type Props = {
  /** Missing while it is loading, or if it can't be loaded. */
  url?: string;
  /** The size without the white ring. */
  size: number;
  /** The width of the white ring. */
  margin?: number;
};

/** The round code that opens the mini-program. Phones can only read it on white. */
export const MiniProgramCode = ({ url, size, margin = 4 }: Props) => {
  const whole = size + 2 * margin;
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.disc, { width: whole, height: whole, borderRadius: whole / 2 }]}>
      {url ? (
        <PosterPicture source={url} style={round} />
      ) : (
        <PosterPicture
          source={require('../../../assets/img/poster/logoBlue.svg')}
          contentFit="contain"
          style={{ width: size * 0.72, height: size * 0.72 }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
});
