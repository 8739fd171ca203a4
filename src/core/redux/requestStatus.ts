/** Status of a request, stored in the slice beside its data. */
export enum ERequestStatus {
  INIT = 'init',
  PENDING = 'pending',
  FULFILLED = 'fulfilled',
  REJECTED = 'rejected',
}
