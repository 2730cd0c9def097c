import { Explained } from '../Explained';
import { showPdf } from './PdfViewer.web';

export async function previewPDF({ url }: { url: string }) {
  const answer = await fetch(url);
  if (!answer.ok) throw new Explained('文件打开失败');
  // The type is set here, not by the server: a web page at this address must not run as part of the app.
  const file = new Blob([await answer.arrayBuffer()], { type: 'application/pdf' });
  const address = URL.createObjectURL(file);
  void showPdf(address).then(() => URL.revokeObjectURL(address));
}
