import AsyncStorage from '@react-native-async-storage/async-storage';

/** The storage of the phone or browser. Its methods reject if it is full or blocked: use `storage`. */
export const deviceStorage = {
  get: async (key: string) => (await AsyncStorage.getItem(key)) ?? undefined,
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};
