import { StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { usePlayGamesTranslationMessages } from '../../messages';
import { TabCard } from './TabCard';

/** Tab for visitors: explains the demo mode and links to registration and sign-in. */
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

/** Both links use `replace`, so that the back button doesn't return to the game. */
function useUserDemoTab() {
  const { pathname } = useLocation();
  const createHandler = (to: string) => () => go(to, { replace: true, state: { nextPathName: pathname } });
  return { handleSignUpClick: createHandler('/registration'), handleSignInClick: createHandler('/login') };
}

const stylesBase = StyleSheet.create({ card: { alignItems: 'center' } });
