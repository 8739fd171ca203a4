import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getCurrencySettingsSelector } from '@/core/init-data/selectors';
import { usePickByLang } from '@/core/language/usePickByLang';
import { Range } from '@/ui/form';
import type { useFiltersMenu } from '../hooks';
import type { FilterMenuItem } from '../records';
import { FilterSettingList } from './FilterSettingList';
import { FiltersCollapser } from './FiltersCollapser';
import { FiltersToggler } from './FiltersToggler';

interface FilterGroupProps {
  group: FilterMenuItem;
  menu: ReturnType<typeof useFiltersMenu>;
}

export function FilterGroup({ group, menu }: FilterGroupProps) {
  const hasChoice = group.filter_type === 'boolean' || group.values.length > 0;
  const Control = hasChoice && controls[group.filter_type];
  return Control ? <Control group={group} menu={menu} /> : null;
}

const controls: Partial<Record<string, (props: FilterGroupProps) => React.ReactNode>> = {
  array: ListGroup,
  volatility: VolatilityGroup,
  minmax: AmountRangeGroup,
  boolean: SwitchGroup,
};

function ListGroup({ group, menu }: FilterGroupProps) {
  return (
    <FiltersCollapser {...useGroupTexts(group)}>
      <FilterSettingList
        menuItem={group}
        filtersUrlManager={menu.localUrlManager}
        setLocalQuery={menu.setLocalAndDraftQuery}
      />
    </FiltersCollapser>
  );
}

function VolatilityGroup({ group, menu }: FilterGroupProps) {
  const pick = usePickByLang();
  const texts = useGroupTexts(group);
  return (
    <FiltersCollapser {...texts}>
      <Range
        min={1}
        max={group.values.length}
        defaultValues={getSelectedValues(group, menu)}
        allBetweenMinMax
        items={group.values.map(({ id, label }) => ({
          // The id of a level is its position on the slider, from 1.
          index: Number(id),
          text: typeof label === 'string' ? label : pick(label),
        }))}
        accessibilityLabel={texts.title}
        onChange={(values) => menu.slidersChangeHandler(values, group.slug)}
      />
    </FiltersCollapser>
  );
}

function AmountRangeGroup({ group, menu }: FilterGroupProps) {
  const texts = useGroupTexts(group);
  const { getAmount } = useAmount();
  const currency = useSelector(getUserGameCurrencySelector);
  const { minor_units = 2, multiplier } = useSelector(getCurrencySettingsSelector)?.[currency ?? ''] ?? {};
  // The amounts are in hundredths of the currency. The slider counts in the smallest amount that a label can show.
  const scale = 10 ** (minor_units - 2) * (multiplier || 1);
  const limits = group.values.map(({ id }) => Number(id));
  const [min = 0, max = 0] = limits.map((limit) => Math.round(limit * scale));
  // At its ends, the slider stands for the exact limits: rounded ones would exclude games.
  const toAmount = (value: number) => limits[[min, max].indexOf(value)] ?? value / scale;
  return (
    <FiltersCollapser {...texts}>
      <Range
        min={min}
        max={max}
        defaultValues={getSelectedValues(group, menu).map((value) => value * scale)}
        withLabel
        renderValue={(value) => getAmount({ value: toAmount(value), currency })}
        accessibilityLabel={texts.title}
        onChange={(values) => menu.slidersChangeHandler(values.map(toAmount), group.slug)}
      />
    </FiltersCollapser>
  );
}

function SwitchGroup({ group: { slug, name }, menu }: FilterGroupProps) {
  const { localUrlManager, setLocalAndDraftQuery } = menu;
  return (
    <FiltersToggler
      title={usePickByLang()(name)}
      checked={localUrlManager.getValuesBySlag(slug)?.has('true') ?? false}
      onChange={(checked) => {
        if (checked) localUrlManager.setValueBySlug(slug, 'true');
        else localUrlManager.removeValuesBySlug(slug);
        setLocalAndDraftQuery();
      }}
    />
  );
}

const getSelectedValues = ({ slug }: FilterMenuItem, { localUrlManager }: FilterGroupProps['menu']) =>
  [...(localUrlManager.getValuesBySlag(slug) ?? [])].map(Number);

function useGroupTexts({ name, description }: FilterMenuItem) {
  const pick = usePickByLang();
  return { title: pick(name), description: pick(description) };
}
