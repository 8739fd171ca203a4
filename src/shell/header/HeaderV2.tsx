import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useTranslation } from '@/core/i18n/useTranslation';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { useOnChange } from '@/core/useOnChange';
import { Button } from '@/ui/button';
import { Header } from './Header';
import { HomeLink } from './HomeLink';
import { PlayerHeader } from './PlayerHeader';
import { RegulatorBadge } from './RegulatorBadge';

/** Below this width the full logo leaves no space for the regulator's badge. */
const NARROW = 350;

/** Header of the second design. Visitors get a button to sign in or register. */
export function HeaderV2() {
  const isLogged = useUserIsLogged();
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  const { width } = useWindowDimensions();
  const isReturning = useReturningVisitor(isLogged);

  if (isLogged) return <PlayerHeader />;
  return (
    <Header
      leftSide={
        <View style={stylesBase.brand}>
          <HomeLink short={isOntario && width < NARROW} />
          {isOntario && <RegulatorBadge style={stylesBase.badge} />}
        </View>
      }
      rightSide={<SignButtons isReturning={isReturning} />}
    />
  );
}

function SignButtons({ isReturning }: { isReturning: boolean }) {
  const { t } = useTranslation();
  const { pathname, search, state } = useLocation();
  // Game pages are not in the location history, so pass the path explicitly.
  const next = pathname.includes('/game/') ? { nextPathName: pathname + search } : state;
  const signUp = { text: t('Sign Up'), to: '/registration' };
  const signIn = { text: t('Sign In'), to: '/login' };

  // The login page offers the registration, and vice versa.
  const others = [pathname.includes('login') && signUp, pathname.includes('registration') && signIn].filter(Boolean);
  const isElsewhere = others.length === 0;
  const buttons = isElsewhere ? [isReturning ? signIn : signUp] : others;
  return (
    <View style={stylesBase.buttons}>
      {buttons.map(
        (button) =>
          button && (
            <Button
              key={button.to}
              size="s"
              kind={isElsewhere ? 'primary1' : 'secondary1'}
              text={button.text}
              onPress={() => go(button.to, { state: next })}
            />
          ),
      )}
    </View>
  );
}

/** Returns whether somebody has signed in on this device before. */
function useReturningVisitor(isLogged: boolean) {
  const [isReturning, setReturning] = useState(false);
  // A sign-in sets the cookie, so read it again.
  useOnChange(() => {
    let isCurrent = true;
    cookieManager
      .getValue(ECookiesNames.TUTOR_PASSED)
      .then((value) => {
        if (isCurrent) setReturning(Boolean(value));
      })
      .catch(logFailure);
    return () => {
      isCurrent = false;
    };
  }, isLogged);
  return isReturning;
}

const stylesBase = StyleSheet.create({
  brand: { flexDirection: 'row', alignItems: 'center' },
  badge: { maxWidth: 84, marginHorizontal: 8 },
  buttons: { flexDirection: 'row', gap: 8 },
});
