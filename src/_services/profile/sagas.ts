/*
 * Re-exports four sagas under names that start with "profile", and puts the two history sagas in
 * an array, so its consumer has to start each entry separately.
 */
import { getHistoryGamesSaga } from './history-games/sagas';
import { getHistoryTransactionsSaga } from './history-transactions/sagas';

export { fileUploadSaga as profileFileUploaderSaga } from './file-uploader/sagas';
export { getPrivacySettingsSaga as profilePrivacySaga } from './privacy/sagas';
export { securitySaga as profileSecuritySaga } from './security/sagas';
export { getVerificationSaga as profileVerificationSaga } from './verification/sagas';

export const profileHistorySaga = [getHistoryGamesSaga, getHistoryTransactionsSaga];
