/** Where a request stands; every slice that waits for the server keeps one beside its data. */
export enum ERequestStatus {
  INIT = 'init',
  PENDING = 'pending',
  FULFILLED = 'fulfilled',
  REJECTED = 'rejected',
}
