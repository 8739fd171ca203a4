import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { ModalHeader } from '@/ui/modal';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useGamesTranslationMessages } from '../../messages';
import { searchCountSelector } from '../../selectors';

interface FiltersHeaderProps {
  searchGroupName: string;
  onClear: () => void;
}

/** Title of the menu, and a button that clears all filters and shows how many games match the applied ones. */
export function FiltersHeader({ searchGroupName, onClear }: FiltersHeaderProps) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const { filterSetting } = useGamesTranslationMessages();
  const count = useSelector(searchCountSelector(searchGroupName));
  return (
    <ModalHeader style={stylesBase.header}>
      <Typography role="heading" size="lg" strong style={stylesBase.title}>
        {filterSetting}
      </Typography>
      <Button size="s" accessibilityLabel={t('Clear')} style={themed.clear} onPress={onClear}>
        {Boolean(count) && (
          <Typography size="sm" strong kind="secondary-1">
            {count}
          </Typography>
        )}
        <Icon name="trash" size={16} color="secondary-17" />
      </Button>
    </ModalHeader>
  );
}

const stylesBase = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, paddingHorizontal: 16, paddingTop: 16 },
  title: { flexShrink: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  clear: { backgroundColor: colors['brand-color-3-400'], borderColor: colors['brand-color-3-400'] },
});
