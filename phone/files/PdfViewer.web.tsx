/*
 * Shows a PDF in a window of the app by giving its address to an iframe, so the browser itself
 * draws the pages. `showPdf` opens the window as a sheet and hands the sheet's `answer` on as
 * `onClose`. The back button and the window's own `onBack` both call it, and that settles the
 * promise. `previewPDF` for browsers waits for this before it revokes the blob's address, so the
 * address stays valid while the iframe shows it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../app/core/theme/IconFont';
import { colors, text } from '../../app/core/theme/theme';
import { app } from '../app';
import { openSheet } from '../sheets/openSheet';

/** Browsers have no document viewer for apps. The promise settles when this one is closed. */
export const showPdf = (address: string) =>
  openSheet<void>(({ answer }) => <PdfViewer address={address} onClose={answer} />);

const PdfViewer = ({ address, onClose }: { address: string; onClose: () => void }) => (
  <app.AppWindow visible slides onBack={onClose}>
    <View style={styles.page}>
      <View style={styles.header}>
        <Pressable role="button" accessibilityLabel="返回" onPress={onClose} style={styles.back}>
          <IconFont name="jiantouzuo" size={18} color={colors.text} />
        </Pressable>
        <Text role="heading" style={styles.title}>
          PDF预览
        </Text>
      </View>
      <iframe src={address} title="PDF预览" style={{ flex: 1, border: 0 }} />
    </View>
  </app.AppWindow>
);

/**
 * The back button is positioned absolutely, so it takes no room in the row and the title stays
 * centred across the full width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  header: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  back: {
    position: 'absolute',
    left: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: text.large, fontWeight: 'bold', color: colors.text },
});
