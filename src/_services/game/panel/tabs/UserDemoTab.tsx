import { StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { usePlayGamesTranslationMessages } from '../../messages';
import { TabCard } from './TabCard';

/** Visitors play without money, until they join. */
export function UserDemoTab() {
  const { demoTitle, signUp, signIn } = usePlayGamesTranslationMessages();
  const { handleSignUpClick, handleSignInClick } = useUserDemoTab();
  return (
    <TabCard style={stylesBase.card}>
      <Typography kind="primary-1-400" align="center">
        {demoTitle}.
      </Typography>
      <Button size="s" text={signUp} onPress={handleSignUpClick} />
      <Button kind="link" size="s" text={signIn} onPress={handleSignInClick} />
    </TabCard>
  );
}

/** Both take the place of the game: the way back shall not lead into it. */
function useUserDemoTab() {
  const { pathname } = useLocation();
  const leave = (to: string) => () => go(to, { replace: true, state: { nextPathName: pathname } });
  return { handleSignUpClick: leave('/registration'), handleSignInClick: leave('/login') };
}

const stylesBase = StyleSheet.create({ card: { alignItems: 'center' } });
