import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTranslation } from '@/core/i18n/useTranslation';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { getGiftsAction } from '../actions';
import { useGiftMessages } from '../messages';
import { getGiftsRequestStatusSelector } from '../selectors';
import { NoGiftsImage, NotAllowedGiftsImage } from './noGiftsImages';

/** Of a player who wants no gifts, or may have none. */
export function NotAllowedGifts() {
  const { giftsDisabled } = useGiftMessages();
  return <Placeholder drawing={<NotAllowedGiftsImage />} text={giftsDisabled} />;
}

export function NoGifts() {
  const { t } = useTranslation();
  const { findGiftsInShop, noAnyGiftsAvailable, visitShop } = useGiftMessages();
  const dispatch = useDispatch();
  const hasShop = useSelector(getIsServiceEnabledSelector(EInitDataServices.SHOP));
  const hasFailed = useSelector(getGiftsRequestStatusSelector) === ERequestStatus.REJECTED;
  return (
    <Placeholder drawing={<NoGiftsImage />} text={hasShop ? findGiftsInShop : noAnyGiftsAvailable}>
      {hasShop && <Button text={visitShop} onPress={() => go('/account/promo/shop')} />}
      {hasFailed && <Button kind="link" text={t('Try again')} onPress={() => dispatch(getGiftsAction())} />}
    </Placeholder>
  );
}

function Placeholder({ drawing, text, children }: { drawing: ReactNode; text: string; children?: ReactNode }) {
  return (
    <View style={stylesBase.page}>
      {drawing}
      <Typography size="xl" align="center">
        {text}
      </Typography>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { alignItems: 'center', gap: 16, padding: 16 } });
