import type { TFunction } from 'i18next';
import type { ComponentType } from 'react';
import type { Name, NoSettings, SettingsOf } from '@/system/settings';

export type NotificationName<Settings = NoSettings> = Name<'notification', Settings>;

export type NotificationStatus = 'info' | 'success' | 'warning' | 'error';

interface Appearance {
  status?: NotificationStatus;
  /** Time on screen, in ms. Default: 10 s. */
  delay?: number;
  /** Keeps a notification with the delay `Infinity` when the player leaves the page. */
  showOnAllPages?: boolean;
  isUrgent?: boolean;
}

export interface NotificationRecord extends Appearance {
  id: string;
  settings?: object;
}

export type NotificationOptions<Settings> = Appearance &
  (NoSettings extends Settings ? { settings?: Settings } : { settings: Settings });

export interface AlertProps<Settings = NoSettings> {
  id: string;
  status?: NotificationStatus;
  settings: Settings;
}

export type NotificationMessage<Settings> = (t: TFunction, settings: Settings) => string;

/** What a feature's notifications show: a component for those in `WithComponent`, a text for all others. */
export interface NotificationContents<Names, WithComponent extends keyof Names> {
  messages: {
    [Key in Exclude<keyof Names, WithComponent>]: NotificationMessage<SettingsOf<Names[Key]>>;
  };
  components?: { [Key in WithComponent]: ComponentType<AlertProps<SettingsOf<Names[Key]>>> };
}
