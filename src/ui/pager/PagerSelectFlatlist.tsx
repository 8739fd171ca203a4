import { Icon, type IconName } from '@/ui/icon';
import { SelectModalFlatlist } from '@/ui/select-modal';

interface PagerSelectFlatlistProps {
  activeOptionIcon?: IconName;
  /** The page marked with the icon. */
  optionWithIcon?: number;
}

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
