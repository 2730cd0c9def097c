/*
 * In a browser there are no phone settings to open, and permissions count as granted.
 */
import { tellPractice } from '../practice/tellPractice';

export const openAppSettingPage = () => tellPractice('手机会打开Velmora经纪的应用设置');

export const checkNotificationEnabled = () => {};

export const requestPermissionIOS = () => ({ status: 'granted' });
