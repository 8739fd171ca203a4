/*
 * Renders the dropdown's list of pages, with the selected page highlighted and an icon beside one
 * given page.
 */
import { Icon, type IconName } from '@/ui/icon';
import { SelectModalFlatlist } from '@/ui/select-modal';

interface PagerSelectFlatlistProps {
  /** Icon of the page `optionWithIcon`, which needn't be the active one. */
  activeOptionIcon?: IconName;
  optionWithIcon?: number;
}

/**
 * Labels are strings, so the page is converted before it's compared: 7 matches "7". If it's
 * missing, it becomes "undefined", which matches no page number.
 */
export function PagerSelectFlatlist({ activeOptionIcon, optionWithIcon }: PagerSelectFlatlistProps) {
  return (
    <SelectModalFlatlist
      getColor={(_, isSelected) => (isSelected ? 'brand-color-3-500' : 'primary-1-300')}
      renderIcon={({ label }) =>
        activeOptionIcon && label === String(optionWithIcon) ? (
          <Icon name={activeOptionIcon} size={16} color="brand-color-3-500" />
        ) : null
      }
    />
  );
}
