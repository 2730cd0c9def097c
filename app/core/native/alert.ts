import { Alert, type AlertButton } from 'react-native';

/** The phone's own alert. Without buttons it only waits to be read. */
export const systemAlert = (title: string, message?: string, buttons: AlertButton[] = [{ text: '确定' }]) =>
  Alert.alert(title, message, buttons);
