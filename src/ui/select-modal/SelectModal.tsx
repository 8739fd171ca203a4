/*
 * Draws a field and, while open, a dropdown in an `Overlay`, both of which take their data from
 * one state object in `SelectModalContext`. A press on the field measures it and calls
 * `openDropdown`, which places the dropdown and shows it. From then on `FieldObserver` places it
 * again with the container's height whenever a new frame is reported. A pressed row calls
 * `handleChange` and then `closeDropdown`, which the overlay also calls to close. A replacement
 * for the field or the list has to make the same calls.
 */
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
import {
  AccessibilityInfo,
  Dimensions,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { attachArrowKeys } from '@/ui/layers';
import { followFrame, Overlay } from '@/ui/overlay';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useTextScale } from '@/ui/typography';
import { type DropdownOptions, type DropdownPlace, placeDropdown } from './placeDropdown';
import {
  FIELD_HEIGHT,
  ROW_HEIGHT,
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
  /** Label of the initially selected option. */
  activeOption?: string;
  /** Label of the selected option, if the parent stores the selection. */
  shownOption?: string;
  placeholder?: string;
  /**
   * Also called if the option that is already selected is pressed again.
   */
  onChange?: (label: string, value: string) => void;
  /** Called when the dropdown opens. */
  onFocus?: () => void;
  /** Called when the dropdown closes. */
  onBlur?: () => void;
  disabled?: boolean;
  autoFocus?: boolean;
  kind?: SelectKind;
  /** Replaces the field. It gets the state from `SelectModalContext`. */
  pressableComponent?: ReactElement;
  pressableStyle?: StyleProp<ViewStyle>;
  flatlistComponent?: ReactElement;
  /**
   * Passing a style also brings back the border on the field's side, which the default dropdown
   * leaves out.
   */
  dropdownStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces both default coordinates. Its `y` is mirrored if the dropdown opens above the field.
   */
  dropdownPosition?: DropdownOptions['offset'];
  dropdownMaxHeight?: number;
}

const BELOW_FIELD = { x: 0, y: FIELD_HEIGHT };
/**
 * Used until the first opening. After closing, the last place is kept.
 */
const UNMEASURED: DropdownPlace = { left: 0, top: 0, width: 0, height: 0, isAbove: false };

/** A select field whose options open in a dropdown over the page. */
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
  autoFocus = false,
  kind,
  pressableComponent = <SelectModalPressable />,
  pressableStyle,
  flatlistComponent = <SelectModalFlatlist />,
  dropdownStyle,
  dropdownPosition: offset = BELOW_FIELD,
  dropdownMaxHeight: maxHeight = 175,
  accessibilityLabel,
  ...rest
}: SelectModalProps) {
  const themed = useStylesTheme(getStylesTheme);
  const box = useRef<View>(null);
  const field = useRef<View>(null);
  // The parent's ref gets the outer container, while `field` stays internal for measuring and
  // focus.
  useImperativeHandle(ref, () => box.current as View);

  // An effect event reads the current props without being a dependency, so the effect below runs
  // on mount only.
  const focusOnMount = useEffectEvent(() => {
    if (!autoFocus || !field.current) return;
    // Elsewhere than on the web, the screen reader's focus is moved to the field instead of the
    // keyboard's.
    if (Platform.OS === 'web') field.current.focus();
    else AccessibilityInfo.sendAccessibilityEvent(field.current, 'focus');
  });
  useEffect(() => focusOnMount(), []);

  const [chosenLabel, setChosenLabel] = useState(activeOption);
  // An empty `shownOption` counts as "nothing selected" and hides the stored label, since `??`
  // only skips null and undefined.
  const selectedLabel = shownOption ?? chosenLabel ?? '';
  // Options are matched by label, so the first of two equal labels wins. Without a match the state
  // below contains 0, which starts the list at its top.
  const selectedIndex = options.findIndex(({ label }) => label === selectedLabel);
  const [isOpen, setOpen] = useState(false);
  const [isPressed, setPressed] = useState(false);
  const [place, setPlace] = useState(UNMEASURED);

  // Has to use the same row height as `SelectModalFlatlist`. Ten options at a text scale of 1.5
  // give 10 * 24 * 1.5 = 360.
  const contentHeight = options.length * ROW_HEIGHT * useTextScale();
  // Until `FieldObserver` has measured the container, the window's height is used.
  const updatePlace = (x: number, y: number, width: number, containerHeight = Dimensions.get('window').height) =>
    setPlace(placeDropdown({ x, y, width }, containerHeight, { offset, maxHeight, contentHeight }));
  // Runs after a selection as well as when the overlay is dismissed, so `onBlur` doesn't tell
  // whether an option was chosen.
  const closeDropdown = () => {
    setOpen(false);
    onBlur?.();
  };

  const state = {
    field,
    options,
    selectedValue: selectedLabel,
    selectedIndex: Math.max(selectedIndex, 0),
    placeholder,
    accessibilityLabel,
    kind,
    disabled,
    isOpen,
    opensAbove: place.isAbove,
    arrowUp: isPressed || isOpen,
    pressableHeight: FIELD_HEIGHT,
    pressableStyle,
    dropdownHeight: place.height,
    setArrowUp: setPressed,
    openDropdown: (x, y, width) => {
      // Set together with `isOpen`, so that the dropdown doesn't first appear at `UNMEASURED`.
      updatePlace(x, y, width);
      setOpen(true);
      onFocus?.();
    },
    closeDropdown,
    handleChange: (label, index) => {
      // Stored even if the parent passes `shownOption`, which still decides what is shown.
      setChosenLabel(label);
      onChange?.(label, options[index]?.value ?? '');
    },
  } satisfies SelectModalState;
  return (
    <SelectModalContext value={state}>
      <View ref={box} collapsable={false} {...rest}>
        {pressableComponent}
        <Overlay visible={isOpen} onClose={closeDropdown} label={accessibilityLabel ?? (selectedLabel || placeholder)}>
          <FieldObserver
            field={field}
            onChange={({ x, y, width }, container) => updatePlace(x, y, width, container.height)}
          />
          <View
            style={[
              stylesBase.place,
              { left: place.left, top: place.top, width: place.width, height: place.height },
              place.isAbove && stylesBase.above,
            ]}
          >
            <View
              ref={attachArrowKeys}
              style={[
                stylesBase.dropdown,
                themed.dropdown,
                place.isAbove ? themed.dropdownAbove : themed.dropdownUnder,
                !dropdownStyle && (place.isAbove ? stylesBase.openAbove : stylesBase.openUnder),
                dropdownStyle,
              ]}
            >
              {/* Provided again, since the overlay is rendered outside this component's tree. */}
              <SelectModalContext value={state}>{flatlistComponent}</SelectModalContext>
            </View>
          </View>
        </Overlay>
      </View>
    </SelectModalContext>
  );
}

/** Has to be inside the `Overlay`, since the container of all layers only exists while a layer is open. */
function FieldObserver({
  field,
  onChange,
}: {
  field: RefObject<View | null>;
  onChange: Parameters<typeof followFrame>[1];
}) {
  // `onChange` is a new function on each render. The effect event calls the latest one, with the
  // current options and text scale, without subscribing again.
  const handleChange = useEffectEvent(onChange);
  useEffect(() => followFrame(field.current, (frame, container) => handleChange(frame, container)), [field]);
  return null;
}

/**
 * `place` covers all the space the dropdown may take, and the dropdown inside may be shorter.
 * `box-none` lets touches through the unused part, and `above` pushes a short dropdown down to the
 * field.
 */
const stylesBase = StyleSheet.create({
  place: { position: 'absolute', pointerEvents: 'box-none' },
  above: { justifyContent: 'flex-end' },
  dropdown: { maxHeight: '100%', borderWidth: 1, overflow: 'hidden' },
  // The default dropdown shares a border with the field.
  openUnder: { borderTopWidth: 0 },
  openAbove: { borderBottomWidth: 0 },
});

/**
 * Only the corners away from the field are rounded, so that field and dropdown look like one box.
 */
const getStylesTheme = ({ colors, borderRadius: { input } }: Theme) => ({
  dropdown: { backgroundColor: colors['secondary-4'], borderColor: colors['primary-1-200'] },
  dropdownUnder: { borderBottomLeftRadius: input, borderBottomRightRadius: input },
  dropdownAbove: { borderTopLeftRadius: input, borderTopRightRadius: input },
});
