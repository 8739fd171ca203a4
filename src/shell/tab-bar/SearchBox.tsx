import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/** Looks like an input. The tab bar item around it opens the search page. */
export function SearchBox() {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.box, themed.box]}>
      <Icon name="search" size={24} color="secondary-9" />
      <Typography kind="primary-1-200" size="sm" numberOfLines={1}>
        {t('Game search')}
      </Typography>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderWidth: 1 },
});

const getStylesTheme = ({ colors, borderRadius }: Theme) => ({
  box: { borderColor: colors['primary-1-200'], borderRadius: borderRadius.input },
});
