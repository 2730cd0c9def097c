import { File, Paths } from 'expo-file-system';

/** Shows the document in the phone's own viewer. */
export async function previewPDF({ url }: { url: string }) {
  const file = await File.downloadFileAsync(url, new File(Paths.cache, 'preview.pdf'), { idempotent: true });
  await file.preview({ mimeType: 'application/pdf' });
}
