/*
 * Shows a signed-in player the player's header, and a visitor the logo with a button to sign in or
 * sign up. The current path decides on the button first; on other pages a cookie does, which tells
 * returning visitors from new ones. `HeaderV2` reads it through `useIsReturningVisitor` and passes
 * the answer to `SignButtons`.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { getSignInState } from '@/core/routing/getNextPath';
import { go } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { useEffectOn } from '@/core/useEffectOn';
import { Button } from '@/ui/button';
import { LimitTextScale } from '@/ui/typography';
import { Header } from './Header';
import { HomeLink } from './HomeLink';
import { PlayerHeader } from './PlayerHeader';
import { RegulatorBadge } from './RegulatorBadge';

/**
 * In narrower windows the logo takes its short form to make room for the regulator's badge: at 349
 * an Ontario visitor sees the short logo, at 350 the full one.
 */
const FULL_LOGO_MIN_WIDTH = 350;

/** Header of the layout version B2B2. */
export function HeaderV2() {
  const isLogged = useUserIsLogged();
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  const { width } = useWindowDimensions();
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // each render.
  const isReturning = useIsReturningVisitor(isLogged);

  if (isLogged) return <PlayerHeader />;
  return (
    <Header
      leftSide={
        <View style={stylesBase.brand}>
          <HomeLink short={isOntario && width < FULL_LOGO_MIN_WIDTH} />
          {isOntario && <RegulatorBadge style={stylesBase.badge} />}
        </View>
      }
      rightSide={<SignButtons isReturning={isReturning} />}
    />
  );
}

function SignButtons({ isReturning }: { isReturning: boolean }) {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  const signUp = { text: t('Sign Up'), to: '/registration' };
  const signIn = { text: t('Sign In'), to: '/login' };

  // The login page offers the registration, and vice versa.
  const buttons: (typeof signIn)[] = [];
  if (pathname.includes('login')) buttons.push(signUp);
  if (pathname.includes('registration')) buttons.push(signIn);
  // Has to be computed before the next line, which fills an empty list. On `/`, for example, the
  // list is empty here, so the button that is then added gets the primary style.
  const isSignPage = buttons.length > 0;
  if (!isSignPage) buttons.push(isReturning ? signIn : signUp);
  return (
    <LimitTextScale>
      <View style={stylesBase.buttons}>
        {buttons.map(({ to, text }) => (
          <Button
            key={to}
            size="s"
            kind={isSignPage ? 'secondary1' : 'primary1'}
            text={text}
            onPress={() => go(to, { state: getSignInState() })}
          />
        ))}
      </View>
    </LimitTextScale>
  );
}

/**
 * The result is false until the cookie has been read, so a returning visitor can see "Sign Up" for
 * a moment. Passing `isLogged` to the effect makes it read the cookie again after a sign-out, when
 * the value may have changed.
 */
function useIsReturningVisitor(isLogged: boolean) {
  const [isReturning, setReturning] = useState(false);
  // A sign-in sets this cookie.
  useEffectOn(() => {
    // The cookie is read asynchronously. The cleanup clears this flag, so that an answer arriving
    // after unmounting or after a newer read has started is ignored.
    let isCurrent = true;
    cookieManager.getValue(ECookiesNames.TUTOR_PASSED).then((value) => {
      if (isCurrent) setReturning(Boolean(value));
    });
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
