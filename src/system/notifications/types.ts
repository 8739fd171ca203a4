import type { TFunction } from 'i18next';
import type { ComponentType } from 'react';
import type { Name, Nothing, SettingsOf } from '@/system/settings';

export type NotificationName<Settings = Nothing> = Name<'notification', Settings>;

export type NotificationStatus = 'info' | 'success' | 'warning' | 'error';

interface Appearance {
  status?: NotificationStatus;
  /** Milliseconds that it stays once its turn has come (10 s when absent); `Infinity`: until it is hidden. */
  delay?: number;
  /** An endless one comes with the player to other pages. */
  showOnAllPages?: boolean;
  /** Comes before all others, the one on screen included. */
  isUrgent?: boolean;
}

export interface NotificationRecord extends Appearance {
  id: string;
  settings?: object;
}

/** What a feature tells about a notification that it raises; the id comes from the hook or the workflow. */
export type NotificationOptions<Settings> = Appearance &
  (Nothing extends Settings ? { settings?: Settings } : { settings: Settings });

/** What a registered alert component receives. */
export interface AlertProps<Settings = Nothing> {
  id: string;
  status?: NotificationStatus;
  /** Empty where the feature gave none. */
  settings: Settings;
}

/** Gives the text of a notification; called at every drawing, so it follows the language. */
export type NotificationMessage<Settings = never> = (t: TFunction, settings: Settings) => string;

/** What each name looks like; a name that is only a text has no look yet. `Alerts` are the names that draw themselves. */
export interface NotificationLooks<Names, Alerts extends keyof Names> {
  /** Drawn by the default alert. */
  messages: {
    [Key in Exclude<keyof Names, Alerts>]: NotificationMessage<SettingsOf<Names[Key]>>;
  };
  components?: { [Key in Alerts]: ComponentType<AlertProps<SettingsOf<Names[Key]>>> };
}
