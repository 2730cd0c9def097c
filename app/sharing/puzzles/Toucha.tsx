import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { ZoomCell } from './ZoomCell';

export const Toucha = ({ route }: ScreenProps<'Toucha'>) => (
  <Page>
    <GestureHandlerRootView style={styles.page}>
      <ZoomCell uri={route.params.uri} />
    </GestureHandlerRootView>
  </Page>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
