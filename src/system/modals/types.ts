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

/** A window for each name that has one; a name that is only a text is still without. */
export type ModalMap<Names> = {
  [Key in keyof Names as Names[Key] extends ModalName<unknown> ? Key : never]: ComponentType<
    ModalProps<SettingsOf<Names[Key]>>
  >;
};
