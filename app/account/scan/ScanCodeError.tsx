/*
 * Shows a picture, a reason and a button that opens the scanner again. The reason comes from the
 * route's parameters; if it is absent or empty, the text for an invalid code takes its place.
 */
import { StyleSheet, Text } from 'react-native';

import { INVALID_CODE, openScanCode } from '../../business/openScanCode';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Page } from '../../widgets/page/Page';
import { ScanPage } from './ScanPage';

/** Shows why a scan has failed, with a button to try again. */
export function ScanCodeError({ route: { params } }: ScreenProps<'ScanCodeError'>) {
  // Any other status, or no parameters at all, gives an empty page without a button.
  if (params?.status !== INVALID_CODE) return <Page />;
  return (
    <ScanPage
      picture={require('../../assets/img/account/badCode.png')}
      buttons={
        <ThemedButton type="highlight" width="100%" radius onPress={openScanCode}>
          重新扫码
        </ThemedButton>
      }
    >
      <Text style={styles.text}>{params.reason || '无效二维码，请重新扫码'}</Text>
    </ScanPage>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', fontSize: text.medium, lineHeight: 24, color: colors.text },
});
