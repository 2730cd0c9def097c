/*
 * Shows the system's alert, with a single confirming button by default.
 */
import { Alert, type AlertButton } from 'react-native';

export const systemAlert = (title: string, message?: string, buttons: AlertButton[] = [{ text: '确定' }]) =>
  Alert.alert(title, message, buttons);
