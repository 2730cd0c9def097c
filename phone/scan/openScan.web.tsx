/*
 * Opens the dialog for entering a code, with no permission to ask for.
 */
import { openSheet } from '../sheets/openSheet';
import { ScanByHand } from './ScanByHand.web';

export const openScan = () => openSheet<{ code: string }>((end) => <ScanByHand {...end} />);
