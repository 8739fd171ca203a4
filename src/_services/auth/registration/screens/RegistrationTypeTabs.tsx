import { useContext, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorToken, useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useGetRegistrationSearchParams } from '../hooks';
import type { RegistrationTranslations } from '../messages';
import { getRegistrationConstructorFormSelector, getRegistrationRequestStatusSelector } from '../selectors';
import { RegistrationPageContext } from './RegistrationContext';

interface Kind {
  text: keyof Pick<RegistrationTranslations, 'emailSignUp' | 'phoneSignUp'>;
  icon: IconName;
  color: ColorToken;
}

const kinds: Record<string, Kind | undefined> = {
  [ERegistrationTypes.EMAIL]: { text: 'emailSignUp', icon: 'email', color: 'brand-color-1-500' },
  [ERegistrationTypes.PHONE]: { text: 'phoneSignUp', icon: 'phone', color: 'brand-color-2-500' },
};

/** Tabs for registration by e-mail or by phone, if the server offers both. */
export function RegistrationTypeTabs() {
  const { colors } = useTheme();
  const { step, regType, phone } = useGetRegistrationSearchParams();
  const { translations, activeRegisterTypes: types = [] } = useContext(RegistrationPageContext);
  useAvailableType(types);

  if (step !== 1 || phone || types.length < 2) return null;
  return (
    <View role="tablist" style={stylesBase.row}>
      {types.map((type) => {
        const kind = kinds[type];
        if (!kind) return null;
        const isChosen = type === regType;
        return (
          <Pressable
            key={type}
            role="tab"
            aria-selected={isChosen}
            onPress={() => openKind(type, { step: '1' })}
            style={({ pressed }) => [
              stylesBase.tab,
              { borderColor: colors[kind.color] },
              !isChosen && stylesBase.other,
              pressed && stylesBase.pressed,
            ]}
          >
            <Icon name={kind.icon} size={16} color={kind.color} />
            <Typography kind={isChosen ? kind.color : 'secondary-13'} strong={isChosen} style={stylesBase.text}>
              {translations[kind.text]}
            </Typography>
          </Pressable>
        );
      })}
    </View>
  );
}

/** Replaces a missing or unavailable type in the query, once the available ones are loaded. */
function useAvailableType(types: string[]) {
  const { regType = '', phone } = useGetRegistrationSearchParams();
  const priority = useSelector(getRegistrationConstructorFormSelector)?.form_priority ?? '';
  const isAnswered = useSelector(getRegistrationRequestStatusSelector) === ERequestStatus.FULFILLED;
  const [first] = types;
  const kind = types.includes(priority) ? priority : first;
  const isWrong = isAnswered && !phone && !types.includes(regType);

  const correct = useEffectEvent((kind: string) => {
    // The page stays mounted while the next one loads.
    if (history.location.pathname.includes('/registration')) openKind(kind);
  });
  useEffect(() => {
    if (isWrong && kind) correct(kind);
  }, [isWrong, kind]);
}

function openKind(type: string, changes: Record<string, string> = {}) {
  const query = new URLSearchParams(history.location.search);
  for (const [key, value] of Object.entries({ ...changes, type })) query.set(key, value);
  history.replace({ search: `${query}` });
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
  other: { opacity: 0.7 },
  pressed: { opacity: 0.4 },
});
