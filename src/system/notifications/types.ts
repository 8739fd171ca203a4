import type { TFunction } from 'i18next';
import type { ComponentType } from 'react';
import type { Name, NoSettings, SettingsOf } from '@/system/settings';

export type NotificationName<Settings = NoSettings> = Name<'notification', Settings>;

export type NotificationStatus = 'info' | 'success' | 'warning' | 'error';

interface Appearance {
  status?: NotificationStatus;
  /** Time on screen, in ms. Default: 10 s. `Infinity` means no time limit. */
  delay?: number;
  /** Whether a notification without a time limit stays when the player leaves the page. */
  showOnAllPages?: boolean;
  /** Shown at once, before all others. */
  isUrgent?: boolean;
}

export interface NotificationRecord extends Appearance {
  id: string;
  settings?: object;
}

/**
 * Options for showing a notification, with its settings if it has any. The id comes from the hook or action creator.
 */
export type NotificationOptions<Settings> = Appearance &
  (NoSettings extends Settings ? { settings?: Settings } : { settings: Settings });

/** Props of a notification's component. */
export interface AlertProps<Settings = NoSettings> {
  id: string;
  status?: NotificationStatus;
  /** An empty object if there are none. */
  settings: Settings;
}

/** Returns a notification's text. Called on every render, so it follows the language. */
export type NotificationMessage<Settings> = (t: TFunction, settings: Settings) => string;

/** Contents of a feature's notifications. Those named by `WithComponent` show a component, all others a text. */
export interface NotificationContents<Names, WithComponent extends keyof Names> {
  /** Texts, rendered by `BaseAlert`. */
  messages: {
    [Key in Exclude<keyof Names, WithComponent>]: NotificationMessage<SettingsOf<Names[Key]>>;
  };
  components?: { [Key in WithComponent]: ComponentType<AlertProps<SettingsOf<Names[Key]>>> };
}
