export interface ConfirmRegistrationPhoneProps {
  /** As the server gave it. */
  phone: string;
  /** Whose account it is. */
  userId: string;
  /** What "Back" does; without it there is no such link. */
  handleBack?: () => void;
}

/** Takes the code of the SMS that was sent to a phone. Stands within `RegistrationContextWrapper`. */
export function ConfirmRegistrationPhone(_: ConfirmRegistrationPhoneProps) {
  return null;
}
