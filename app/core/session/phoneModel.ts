import * as Device from 'expo-device';

export const phoneModel = {
  brandName: Device.brand ?? '',
  model: Device.modelName ?? '',
  deviceId: Device.modelId ?? Device.designName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
};
