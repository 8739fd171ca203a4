import type { TFunction } from 'i18next';
import type { ComponentType } from 'react';

export type NotificationStatus = 'info' | 'success' | 'warning' | 'error';

/** What a feature tells about a notification that it raises; the id comes from the hook or the workflow. */
export interface NotificationOptions {
  status?: NotificationStatus;
  settings?: object;
  /** Milliseconds that it stays once its turn has come (10 s when absent); `Infinity`: until it is hidden. */
  delay?: number;
  /** An endless one comes with the player to other pages. */
  showOnAllPages?: boolean;
}

export interface NotificationRecord extends NotificationOptions {
  id: string;
}

/** What a registered alert component receives. */
export interface AlertProps<Settings extends object = object> {
  id: string;
  status?: NotificationStatus;
  /** Empty where the feature gave none. */
  settings: Settings;
}

/** Gives the text of a notification; called at every drawing, so it follows the language. */
export type NotificationMessage = (t: TFunction, settings: never) => string;

/** `never` accepts a component of any settings: only the component itself knows them. */
export type AlertComponent = ComponentType<AlertProps<never>>;
