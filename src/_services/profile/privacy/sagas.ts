export function* getPrivacySettingsSaga() {}
