import * as Device from 'expo-device';

export const modelName = Device.modelName ?? '';
