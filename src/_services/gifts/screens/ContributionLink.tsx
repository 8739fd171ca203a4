import { useDispatch, useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { go } from '@/core/routing/history';
import { removeAllModal } from '@/system/modals/actions';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../messages';
import type { Gift } from '../types';

/** Returns a function that opens the page with each game's contribution to the wagering. */
export function useContributions(gift: Gift) {
  const dispatch = useDispatch();
  return () => {
    dispatch(removeAllModal());
    const setting = gift.wagering_setting.wagering_setting;
    go(setting ? `/games/contributions/${encodeURIComponent(setting)}` : '/games/contributions');
  };
}

export function ContributionLink({ gift }: { gift: Gift }) {
  const { gameContribution } = useGiftMessages();
  const openContributions = useContributions(gift);
  if (!useSelector(getIsServiceEnabledSelector(EInitDataServices.CONTRIBUTION))) return null;
  return (
    <Typography role="link" align="center" kind="brand-color-3-500" onPress={openContributions}>
      {gameContribution}
    </Typography>
  );
}
