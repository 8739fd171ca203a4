import { type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Icon, type IconName } from '@/ui/icon';
import type { ColorToken } from '@/ui/theme';
import { ActiveTabContext, type EIframeGamePageSearchParams } from '../activeTab';

export interface TabIconProps {
  /** The tabs are open. */
  showTab: boolean;
  /** Chooses a tab, or closes the one that shows. */
  clickHandler: (tab: EIframeGamePageSearchParams) => void;
}

interface Props extends TabIconProps {
  tab: EIframeGamePageSearchParams;
  icon: IconName;
  /** For screen readers. */
  label: string;
  color?: ColorToken;
  /** Takes the place of the icon. */
  instead?: ReactNode;
  children?: ReactNode;
}

/** The icon of one tab. */
export function TabIcon({ showTab, clickHandler, tab, icon, label, color, instead, children }: Props) {
  const isShown = useContext(ActiveTabContext).activeTab === tab && showTab;
  return (
    <ButtonBox
      accessibilityLabel={label}
      accessibilityState={{ expanded: isShown }}
      style={stylesBase.icon}
      onPress={() => clickHandler(tab)}
    >
      {instead || <Icon name={icon} size={24} color={color ?? (isShown ? 'secondary-17' : 'primary-1-300')} />}
      {children}
    </ButtonBox>
  );
}

/** Of a number below the icon, which keeps its place in the row. Long ones reach out to both sides. */
export const numberBelow = { position: 'absolute', top: 23, left: -16, right: -16 } as const;

const stylesBase = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center', minWidth: 24 } });
