interface EmailConfirmationProps {
  /** Closes what the confirmation stands in. */
  closeHandler?: () => void;
  isModal?: boolean;
}

/** Takes the code that was mailed to the player, who may also have it sent again or give another address. */
export function EmailConfirmation(_: EmailConfirmationProps) {
  return null;
}
