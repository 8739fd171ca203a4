/*
 * Lets the visitor choose the type of registration and keeps the type in the URL valid. The URL is
 * the only place where the choice is held: a tab writes the type into the query, and the selected
 * tab is read from there again. A hook corrects the query once the server's list of types is
 * known.
 */
import { useContext, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorToken, useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { changeQuery } from '../../query';
import { useGetRegistrationSearchParams } from '../hooks';
import type { RegistrationTranslations } from '../messages';
import { getRegistrationConstructorFormSelector, getRegistrationRequestStatusSelector } from '../selectors';
import { RegistrationPageContext } from './RegistrationContext';

/**
 * `text` is a key of the translations, not the text itself, so the table below can stay outside
 * the component.
 */
interface Tab {
  text: keyof Pick<RegistrationTranslations, 'emailSignUp' | 'phoneSignUp'>;
  icon: IconName;
  color: ColorToken;
}

/**
 * The value type includes `undefined` because the types come from the server and may have no entry
 * here.
 */
const tabs: Record<string, Tab | undefined> = {
  [ERegistrationTypes.EMAIL]: { text: 'emailSignUp', icon: 'email', color: 'brand-color-1-500' },
  [ERegistrationTypes.PHONE]: { text: 'phoneSignUp', icon: 'phone', color: 'brand-color-2-500' },
};

/** Tabs for registration by e-mail or by phone, if the server offers both. */
export function RegistrationTypeTabs() {
  const { colors } = useTheme();
  const { step, regType } = useGetRegistrationSearchParams();
  const { translations, activeRegisterTypes: types = [] } = useContext(RegistrationPageContext);
  // Called before the early return, so the type is also corrected in later steps and when there is
  // only one type and no tabs are shown.
  useReplaceUnavailableType(types);

  // The type can be switched only in the first step, and a single type leaves nothing to choose.
  if (step !== 1 || types.length < 2) return null;
  return (
    <View role="tablist" style={stylesBase.row}>
      {types.map((type) => {
        const tab = tabs[type];
        // A type without an entry gets no tab, though it still counts in `types.length` above.
        if (!tab) return null;
        const isSelected = type === regType;
        // A press replaces the history entry, so switching between tabs adds no entries for the
        // back button to pass through.
        return (
          <Pressable
            key={type}
            role="tab"
            aria-selected={isSelected}
            onPress={() => history.replace({ search: `${changeQuery({ type, step: 1 })}` })}
            style={({ pressed }) => [
              stylesBase.tab,
              { borderColor: colors[tab.color] },
              !isSelected && stylesBase.inactive,
              pressed && stylesBase.pressed,
            ]}
          >
            <Icon name={tab.icon} size={16} color={tab.color} />
            <Typography kind={isSelected ? tab.color : 'secondary-13'} strong={isSelected} style={stylesBase.text}>
              {translations[tab.text]}
            </Typography>
          </Pressable>
        );
      })}
    </View>
  );
}

/** Replaces a missing or unavailable type in the query, once the available ones are loaded. */
function useReplaceUnavailableType(types: string[]) {
  const { regType = '' } = useGetRegistrationSearchParams();
  const priority = useSelector(getRegistrationConstructorFormSelector)?.form_priority ?? '';
  // Until the request is done the list may still be empty, and each type would look unavailable.
  const isLoadingDone = useSelector(getRegistrationRequestStatusSelector) === ERequestStatus.FULFILLED;
  // The server's preferred type wins if it is on offer, otherwise the first one. With types A and
  // B and the priority C, the result is A. An empty list gives `undefined`, and the effect then
  // leaves the URL alone.
  const defaultType = types.includes(priority) ? priority : types[0];
  const isTypeUnavailable = isLoadingDone && !types.includes(regType);

  // Doesn't loop: the new type is in the list, so `isTypeUnavailable` turns false after the
  // replacement.
  useEffect(() => {
    // The registration stays mounted while the next page loads. The URL of that page must not change.
    const isOpen = history.location.pathname.includes('/registration');
    if (isTypeUnavailable && defaultType && isOpen)
      history.replace({ search: `${changeQuery({ type: defaultType })}` });
  }, [isTypeUnavailable, defaultType]);
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderBottomWidth: 3,
  },
  text: { flexShrink: 1, textAlign: 'center' },
  inactive: { opacity: 0.7 },
  pressed: { opacity: 0.4 },
});
