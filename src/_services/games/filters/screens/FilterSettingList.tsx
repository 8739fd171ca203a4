import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { Checkbox } from '@/ui/form';
import { LongList } from '@/ui/scroll/LongList';
import { SvgWithTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import type { FiltersUrlManager } from '../FiltersUrlManager';
import { useFilterSettingList } from '../hooks';
import type { FilterMenuItem, FilterValue } from '../records';

interface FilterSettingListProps {
  menuItem: FilterMenuItem;
  filtersUrlManager: FiltersUrlManager;
  setLocalQuery: () => void;
}

/** Checkboxes for the values of a filter group. The value "0" stands for all. */
export function FilterSettingList({ menuItem, filtersUrlManager, setLocalQuery }: FilterSettingListProps) {
  const { t } = useTranslation();
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const hasOneColumn = useWindowDimensions().fontScale > 1.3;
  const { createCheckBoxQuery } = useFilterSettingList(filtersUrlManager);

  const selected = filtersUrlManager.getValuesBySlag(menuItem.slug);
  const isAll = !selected?.size;
  const hasFilters = filtersUrlManager.getUrl() !== '';

  const renderValue = ({ id: value, label, icon, disabled }: FilterValue) => {
    // `disabled` depends on the selected filters, but isn't updated when they are all removed.
    const isDisabled = disabled && hasFilters;
    const isChecked = isAll ? value === '0' : selected.has(value);
    return (
      <Checkbox
        key={value}
        checked={isChecked}
        disabled={isDisabled || (value === '0' && isChecked)}
        onChange={(checked) => {
          createCheckBoxQuery(menuItem.slug, value, checked);
          setLocalQuery();
        }}
        style={stylesBase.cell}
      >
        <View style={stylesBase.label}>
          {/* The server may send the text "undefined". */}
          {icon && icon !== 'undefined' && (
            <SvgWithTheme
              url={mediaUrl}
              name={icon}
              colors={['primary-1-400', 'primary-1-400']}
              style={stylesBase.icon}
            />
          )}
          <Typography size="sm" kind={isDisabled ? 'primary-1-200' : 'primary-1-400'} style={stylesBase.text}>
            {t(String(label))}
          </Typography>
        </View>
      </Checkbox>
    );
  };
  const rows = Math.ceil(menuItem.values.length / (hasOneColumn ? 1 : 2));
  return (
    // The height keeps the groups below in place while values are added.
    <View style={[stylesBase.grid, { minHeight: rows * (ROW_HEIGHT + ROW_GAP) - ROW_GAP }]}>
      <LongList batch={16} itemStyle={hasOneColumn ? stylesBase.wide : stylesBase.half}>
        {menuItem.values.map(renderValue)}
      </LongList>
    </View>
  );
}

const ROW_HEIGHT = 36;
const ROW_GAP = 4;

const stylesBase = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ROW_GAP },
  half: { width: '50%' },
  wide: { width: '100%' },
  cell: { minHeight: ROW_HEIGHT, paddingRight: 4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 24, height: 24 },
  text: { flexShrink: 1 },
});
