import { type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Icon, type IconName } from '@/ui/icon';
import type { ColorToken } from '@/ui/theme';
import { ActiveTabContext, type EIframeGamePageSearchParams } from '../activeTab';

export interface TabIconProps {
  /** Whether the active tab's content is open. */
  showTab: boolean;
  /** Opens the tab, or closes it if it is open. */
  clickHandler: (tab: EIframeGamePageSearchParams) => void;
}

interface Props extends TabIconProps {
  tab: EIframeGamePageSearchParams;
  icon: IconName;
  /** Accessibility label. */
  label: string;
  color?: ColorToken;
  /** Replaces the icon, for example during an animation. */
  animatedIcon?: ReactNode;
  children?: ReactNode;
}

/** Icon button that opens a tab of the sidebar. */
export function TabIcon({ showTab, clickHandler, tab, icon, label, color, animatedIcon, children }: Props) {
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

/** Style of a number below the icon. Absolute, so that it doesn't move the icon. */
export const numberBelowStyle = { position: 'absolute', top: 23, left: -16, right: -16 } as const;

const stylesBase = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center', minWidth: 24 } });
