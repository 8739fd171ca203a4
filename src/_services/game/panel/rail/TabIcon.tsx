/*
 * Provides the button that the rail's tab icons build on. It sends its `tab` to `clickHandler` on
 * a press, and compares the same `tab` with the one in `ActiveTabContext` to set its highlight and
 * its expanded state. The specific icons pass their animations in as `animatedIcon`.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Icon, type IconName } from '@/ui/icon';
import type { ColorToken } from '@/ui/theme';
import { ActiveTabContext, type EIframeGamePageSearchParams } from '../activeTab';

export interface TabIconProps {
  /** Whether the active tab's content is open. */
  showTab: boolean;
  clickHandler: (tab: EIframeGamePageSearchParams) => void;
}

interface Props extends TabIconProps {
  tab: EIframeGamePageSearchParams;
  icon: IconName;
  label: string;
  /**
   * Replaces both the normal and the highlighted colour of the icon.
   */
  color?: ColorToken;
  /**
   * Takes the place of the icon while it is truthy, so callers can pass `isRunning && …` and get
   * the normal icon back afterwards.
   */
  animatedIcon?: ReactNode;
  children?: ReactNode;
}

export function TabIcon({ showTab, clickHandler, tab, icon, label, color, animatedIcon, children }: Props) {
  // A tab can be active while its content is closed, and then it isn't highlighted.
  const isShown = useContext(ActiveTabContext).activeTab === tab && showTab;
  return (
    <ButtonBox
      accessibilityLabel={label}
      aria-expanded={isShown}
      style={stylesBase.icon}
      onPress={() => clickHandler(tab)}
    >
      {animatedIcon || <Icon name={icon} size={24} color={color ?? (isShown ? 'secondary-17' : 'primary-1-300')} />}
      {children}
    </ButtonBox>
  );
}

/** Absolute, so that the number doesn't move the icon above it. */
export const numberBelowStyle = { position: 'absolute', top: 23, left: -16, right: -16 } as const;

const stylesBase = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center', minWidth: 24 } });
