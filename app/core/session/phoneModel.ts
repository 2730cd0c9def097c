/** Loads the package only now, since that reads the phone's name at once, which is often its owner's. */
export function phoneModel() {
  const Device: typeof import('expo-device') = require('expo-device');
  return {
    brandName: Device.brand ?? '',
    model: Device.modelName ?? '',
    deviceId: Device.modelId ?? Device.designName ?? '',
    systemName: Device.osName ?? '',
    systemVersion: Device.osVersion ?? '',
  };
}
