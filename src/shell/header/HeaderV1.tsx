/*
 * Chooses between the header of a signed-in player and that of a visitor, who gets the logo in the
 * middle. Under Ontario's regulation, the visitor's header adds the regulator's badge, whose place
 * stays blank until its module has loaded.
 */
import { Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { lazyPart } from '@/core/lazyPart';
import { Header } from './Header';
import { HomeLink } from './HomeLink';
import { PlayerHeader } from './PlayerHeader';

const RegulatorBadge = lazyPart(async () => (await import('./RegulatorBadge')).RegulatorBadge);

/** Header of all layout versions but B2B2. Visitors see the logo, and in Ontario the regulator's badge. */
export function HeaderV1() {
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  if (useUserIsLogged()) return <PlayerHeader />;
  return (
    <Header
      leftSide={
        isOntario && (
          <Suspense>
            <RegulatorBadge style={stylesBase.badge} />
          </Suspense>
        )
      }
    >
      <HomeLink />
    </Header>
  );
}

/**
 * The absolute position takes the badge out of the layout, so the left part has no width of its
 * own and the logo stays centred with or without it.
 */
const stylesBase = StyleSheet.create({
  badge: { position: 'absolute', left: 0, top: 6, width: 99, height: 28, zIndex: 2 },
});
