import {
  type ReactElement,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Dimensions, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { followArrows } from '@/ui/layers';
import { followFrame, Overlay } from '@/ui/overlay';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { type PanelOptions, type PanelPlace, placePanel } from './placePanel';
import {
  PRESSABLE_HEIGHT,
  type SelectKind,
  SelectModalContext,
  type SelectModalState,
  type SelectOption,
} from './SelectModalContext';
import { SelectModalFlatlist } from './SelectModalFlatlist';
import { SelectModalPressable } from './SelectModalPressable';

export interface SelectModalProps extends Omit<ViewProps, 'onFocus' | 'onBlur' | 'children'> {
  ref?: Ref<View>;
  options: SelectOption[];
  /** The text shown at first. */
  activeOption?: string;
  /** The text shown from now on, whatever was chosen. */
  shownOption?: string;
  placeholder?: string;
  onChange?: (label: string, value: string) => void;
  /** The panel opens. */
  onFocus?: () => void;
  /** The panel closes. */
  onBlur?: () => void;
  disabled?: boolean;
  kind?: SelectKind;
  /** Replaces the field; it finds the select's state in `SelectModalContext`. */
  pressableComponent?: ReactElement;
  pressableStyle?: StyleProp<ViewStyle>;
  /** Replaces the list of options. */
  flatlistComponent?: ReactElement;
  dropdownStyle?: StyleProp<ViewStyle>;
  dropdownPosition?: PanelOptions['offset'];
  dropdownMaxHeight?: number;
}

const UNDER_THE_FIELD = { x: 0, y: PRESSABLE_HEIGHT };
const NOWHERE: PanelPlace = { left: 0, top: 0, width: 0, height: 0, isAbove: false };

/** A choice from a list that opens at its field, over everything else. */
export function SelectModal({
  ref,
  options,
  activeOption,
  shownOption,
  placeholder = 'placeholder',
  onChange,
  onFocus,
  onBlur,
  disabled = false,
  kind,
  pressableComponent = <SelectModalPressable />,
  pressableStyle,
  flatlistComponent = <SelectModalFlatlist />,
  dropdownStyle,
  dropdownPosition: offset = UNDER_THE_FIELD,
  dropdownMaxHeight: maxHeight = 175,
  accessibilityLabel,
  ...rest
}: SelectModalProps) {
  const themed = useStylesTheme(getStylesTheme);
  const box = useRef<View>(null);
  const field = useRef<View>(null);
  useImperativeHandle(ref, () => box.current as View);

  const [chosen, setChosen] = useState(activeOption);
  const selectedValue = shownOption ?? chosen ?? '';
  const [isOpen, setOpen] = useState(false);
  const [arrowUp, setArrowUp] = useState(false);
  const [place, setPlace] = useState(NOWHERE);

  const measured = (x: number, y: number, width: number, room = Dimensions.get('window').height) =>
    setPlace(placePanel({ x, y, width }, room, { offset, maxHeight }));
  const closeDropdown = () => {
    setOpen(false);
    onBlur?.();
  };

  const select = {
    field,
    options,
    selectedValue,
    selectedIndex: Math.max(
      options.findIndex(({ label }) => label === selectedValue),
      0,
    ),
    placeholder,
    accessibilityLabel,
    kind,
    disabled,
    isOpen,
    opensAbove: place.isAbove,
    arrowUp: arrowUp || isOpen,
    pressableHeight: PRESSABLE_HEIGHT,
    pressableStyle,
    dropdownHeight: place.height,
    setArrowUp,
    openDropdown: (x, y, width) => {
      measured(x, y, width);
      setOpen(!isOpen);
      onFocus?.();
    },
    closeDropdown,
    handleChange: (label, index) => {
      setChosen(label);
      onChange?.(label, options[index]?.value ?? '');
    },
  } satisfies SelectModalState;
  return (
    <SelectModalContext value={select}>
      <View ref={box} collapsable={false} {...rest}>
        {pressableComponent}
        <Overlay visible={isOpen} onClose={closeDropdown} name={accessibilityLabel ?? placeholder}>
          <Follow field={field} tell={({ x, y, width }, room) => measured(x, y, width, room.height)} />
          <View
            style={[
              stylesBase.place,
              { left: place.left, top: place.top, width: place.width, height: place.height },
              place.isAbove && stylesBase.above,
            ]}
          >
            <View
              ref={followArrows}
              style={[
                stylesBase.panel,
                themed.panel,
                place.isAbove ? themed.panelAbove : themed.panelUnder,
                isOpen && !dropdownStyle && (place.isAbove ? stylesBase.openAbove : stylesBase.openUnder),
                dropdownStyle,
              ]}
            >
              <SelectModalContext value={select}>{flatlistComponent}</SelectModalContext>
            </View>
          </View>
        </Overlay>
      </View>
    </SelectModalContext>
  );
}

/** Stands in the panel's layer, which it needs for its measure. */
function Follow({ field, tell }: { field: RefObject<View | null>; tell: Parameters<typeof followFrame>[1] }) {
  const moveAlong = useEffectEvent(tell);
  useEffect(() => followFrame(field.current, (...frames) => moveAlong(...frames)), [field]);
  return null;
}

const stylesBase = StyleSheet.create({
  place: { position: 'absolute', pointerEvents: 'box-none' },
  above: { justifyContent: 'flex-end' },
  panel: { maxHeight: '100%', borderWidth: 1, overflow: 'hidden' },
  // The panel and its field share one edge.
  openUnder: { borderTopWidth: 0 },
  openAbove: { borderBottomWidth: 0 },
});

const getStylesTheme = ({ colors, borderRadius: { input } }: Theme) => ({
  panel: { backgroundColor: colors['secondary-4'], borderColor: colors['primary-1-200'] },
  panelUnder: { borderBottomLeftRadius: input, borderBottomRightRadius: input },
  panelAbove: { borderTopLeftRadius: input, borderTopRightRadius: input },
});
