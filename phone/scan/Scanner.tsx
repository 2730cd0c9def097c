/*
 * Fills a window with the camera's picture and answers with the text of a QR code as soon as the
 * camera reports one. The back key and the arrow at the top both call close. The frame is only
 * drawn: nothing here limits the search to what lies inside it.
 */
import { CameraView } from 'expo-camera';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconFont } from '../../app/core/theme/IconFont';
import { text } from '../../app/core/theme/theme';
import { app } from '../app';

type Props = { answer: (scanned: { code: string }) => void; close: () => void };

/**
 * The camera may report a code more than once before the window is gone, but the sheet's promise
 * keeps the first answer. The hook for the inset is called within the JSX, so that part must not
 * become conditional.
 */
export const Scanner = ({ answer, close }: Props) => (
  <app.AppWindow visible slides onBack={close}>
    <View style={styles.page}>
      <app.LightStatusBar />
      <CameraView
        style={StyleSheet.absoluteFill}
        barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
        onBarcodeScanned={({ data }) => answer({ code: data })}
      />
      <View style={styles.frame} />
      <Text style={styles.hint}>将二维码放入框内，即可自动扫描</Text>
      <Pressable
        role="button"
        accessibilityLabel="返回"
        onPress={close}
        style={[styles.back, { top: useSafeAreaInsets().top }]}
      >
        <IconFont name="jiantouzuo" size={20} color="#fff" />
      </Pressable>
    </View>
  </app.AppWindow>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, backgroundColor: '#000' },
  frame: { width: 240, height: 240, borderWidth: 2, borderRadius: 12, borderColor: '#fff' },
  hint: { fontSize: text.normal, color: '#fff' },
  back: {
    position: 'absolute',
    left: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
