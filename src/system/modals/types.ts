import type { ComponentType } from 'react';

export interface ModalRecord {
  id: string;
  settings?: object;
}

/** What a registered modal component receives; `Settings` is the record given by whoever raised it. */
export interface ModalProps<Settings extends object = object> {
  id: string;
  settings?: Settings;
}

/** `never` accepts a component of any settings: only the component itself knows them. */
export type ModalComponent = ComponentType<ModalProps<never>>;

export type ModalMap = Record<string, ModalComponent>;
