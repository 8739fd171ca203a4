import { type ReactNode, Suspense } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { lazyPart } from '@/core/lazyPart';
import { type ColorToken, type Theme, useStylesTheme, useTheme } from '@/ui/theme';
import { getItemLabel } from './menu';
import { TabBarIcon } from './TabBarIcon';
import { TabBarTitle } from './TabBarTitle';
import type { IconSvg } from './types';

const TabBarAnimate = lazyPart(async () => (await import('./TabBarAnimate')).TabBarAnimate);

/** "animate" is a plain item with an animated highlight. */
export type TabBarVariant = 'plain' | 'round' | 'animate';

interface TabBarButtonProps {
  variant: TabBarVariant;
  title: string;
  icon?: string;
  iconSvg?: IconSvg;
  isActive: boolean;
  /** The item's own colour: a stripe on top of active plain items, and the background of inactive round ones. */
  activeColor: ColorToken;
  color: ColorToken;
  /** Whether the item's submenu is open. */
  isOpen?: boolean;
  count?: number;
  onPress: () => void;
  children?: ReactNode;
}

export function TabBarButton({
  variant,
  title,
  isActive,
  isOpen,
  count,
  onPress,
  children,
  ...rest
}: TabBarButtonProps) {
  const isRound = variant === 'round';
  const Face = isRound ? RoundFace : PlainFace;
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={getItemLabel(title, count)}
      aria-selected={isActive}
      aria-expanded={isOpen}
      style={({ pressed }) => [isRound ? stylesBase.round : stylesBase.plain, pressed && stylesBase.pressed]}
      onPress={onPress}
    >
      {variant === 'animate' && (
        <Suspense>
          <TabBarAnimate />
        </Suspense>
      )}
      <Face {...rest} title={title} isActive={isActive} isOpen={isOpen} />
      {children}
    </Pressable>
  );
}

type FaceProps = Omit<TabBarButtonProps, 'variant' | 'count' | 'onPress' | 'children'>;

function PlainFace({ title, icon, iconSvg, isActive, activeColor, color }: FaceProps) {
  const { colors } = useTheme();
  return (
    <>
      {isActive && <View style={[stylesBase.mark, { backgroundColor: colors[activeColor] }]} />}
      <TabBarIcon icon={icon} iconSvg={iconSvg} color={color} />
      <TabBarTitle title={title} color={color} />
    </>
  );
}

function RoundFace({ icon, iconSvg, isActive, isOpen, activeColor, color }: FaceProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { colors } = useTheme();
  const fill = { backgroundColor: colors[activeColor] };
  const drawing = <TabBarIcon icon={icon} iconSvg={iconSvg} color={color} isBig isClose={isOpen} />;
  return (
    <View style={[stylesBase.circle, themed.raised, isActive ? themed.active : fill]}>
      {isActive ? drawing : <View style={[stylesBase.innerCircle, themed.raised, fill]}>{drawing}</View>}
    </View>
  );
}

const center = { alignItems: 'center', justifyContent: 'center' } as const;

const stylesBase = StyleSheet.create({
  plain: { width: 54, flexShrink: 1, height: 80, paddingTop: 20, marginHorizontal: 4, alignItems: 'center' },
  round: { marginTop: -32, marginHorizontal: 4, alignSelf: 'flex-start' },
  pressed: { opacity: 0.6 },
  mark: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 5,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  circle: { width: 64, height: 64, borderRadius: 32, ...center },
  innerCircle: { width: 50, height: 50, borderRadius: 25, ...center },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  active: { backgroundColor: colors['secondary-7'] },
  raised: shadows['shadow-2'],
});
