import { Suspense, use } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { lazyPart } from '@/core/lazyPart';
import { historyInstance } from '@/core/routing/history';
import { useMakeUrl } from '@/core/routing/hooks';
import { type BackRecord, Context } from '@/shell/context';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { Balance } from './Balance';
import { Header } from './Header';
import { HeaderItems } from './HeaderItems';
import { Logo } from './Logo';

const RegulatorBadge = lazyPart(async () => (await import('./RegulatorBadge')).RegulatorBadge);

export function HeaderV1() {
  const isLogged = useUserIsLogged();
  const { back } = use(Context).mobileHeader;

  if (!isLogged) return <GuestHeader />;
  return back ? <BackHeader back={back} /> : <PlayerHeader />;
}

function GuestHeader() {
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  return (
    <Header
      leftSide={
        isOntario && (
          <Suspense>
            <RegulatorBadge />
          </Suspense>
        )
      }
    >
      <HomeLink />
    </Header>
  );
}

/** Of a page below another one. */
function BackHeader({ back: { to, title } }: { back: BackRecord }) {
  const { t } = useTranslation();
  return (
    <Header
      leftSide={
        title && (
          <Typography kind="secondary-13" size="xl" numberOfLines={1}>
            {title}
          </Typography>
        )
      }
      rightSide={
        to && (
          <ButtonBox accessibilityLabel={t('Back')} onPress={() => historyInstance.instance.push(to)}>
            <Icon name="arrow-1" size={32} color="secondary-3" />
          </ButtonBox>
        )
      }
    />
  );
}

function PlayerHeader() {
  return (
    <Header
      leftSide={<HomeLink short />}
      rightSide={
        <HeaderItems style={stylesBase.items}>
          <DepositButton />
          <Balance />
        </HeaderItems>
      }
    />
  );
}

function HomeLink({ short }: { short?: boolean }) {
  const { t } = useTranslation();
  const { makeUrl } = useMakeUrl();
  return (
    <ButtonBox
      accessibilityRole="link"
      accessibilityLabel={t('Home')}
      onPress={() => historyInstance.instance.push(makeUrl({ to: '/' }))}
    >
      <Logo short={short} />
    </ButtonBox>
  );
}

function DepositButton() {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const { makeUrl } = useMakeUrl();
  return (
    <ButtonBox
      accessibilityLabel={t('Deposit')}
      hitSlop={8}
      onPress={() => historyInstance.instance.push(makeUrl({ to: '/account/cashier/deposit' }))}
    >
      <View style={[stylesBase.deposit, themed.deposit]}>
        <Icon name="plus" size={16} color="secondary-13" />
      </View>
    </ButtonBox>
  );
}

const stylesBase = StyleSheet.create({
  // Leaves the bar's right end to the support chat.
  items: { marginRight: 48 },
  deposit: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});

const getStylesTheme = ({ colors }: Theme) => ({ deposit: { backgroundColor: colors['brand-color-2-500'] } });
