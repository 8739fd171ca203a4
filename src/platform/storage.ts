import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that survive a restart. */
export const storage = {
  get: async (key: string) => (await AsyncStorage.getItem(key)) ?? undefined,
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};
