import AsyncStorage from '@react-native-async-storage/async-storage';

/** Persistent key-value storage for texts. */
export const storage = {
  get: async (key: string) => (await AsyncStorage.getItem(key)) ?? undefined,
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};
