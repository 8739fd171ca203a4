import type { ComponentType } from 'react';
import type { Name, Nothing, SettingsOf } from '@/system/settings';

export type ModalName<Settings = Nothing> = Name<'modal', Settings>;

export interface ModalRecord {
  id: string;
  settings?: object;
}

/** What a window receives; `Settings` is the record given by whoever raised it. */
export interface ModalProps<Settings = Nothing> {
  id: string;
  settings: Settings;
}

/** What a window about a record receives beside (`windowAbout`): the record as it is now. */
export interface RecordModalProps<Settings, Item> extends ModalProps<Settings> {
  record: Item;
}

/** A window for each name; null for one that the platform names and that has no look yet. */
export type ModalMap<Names> = { [Key in keyof Names]: ComponentType<ModalProps<SettingsOf<Names[Key]>>> | null };
