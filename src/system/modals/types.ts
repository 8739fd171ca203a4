import type { ComponentType } from 'react';
import type { Name, NoSettings, SettingsOf } from '@/system/settings';

export type ModalName<Settings = NoSettings> = Name<'modal', Settings>;

export interface ModalRecord {
  id: string;
  settings?: object;
}

/** Props of a modal. `settings` are passed by the code that opens it. */
export interface ModalProps<Settings = NoSettings> {
  id: string;
  settings: Settings;
}

/** Props of a modal that is registered with `modalForRecord`, with the current record. */
export interface RecordModalProps<Settings, Item> extends ModalProps<Settings> {
  record: Item;
}

/** A component for each modal name, or null if there is none yet. */
export type ModalMap<Names> = { [Key in keyof Names]: ComponentType<ModalProps<SettingsOf<Names[Key]>>> | null };
