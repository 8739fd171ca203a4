import { useContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { ButtonBox } from '@/ui/button';
import { IconBox } from '@/ui/icon-box';
import { CardGift, DefaultGiftPicture } from '../cards';
import { useGiftLabel } from '../cards/useGiftTitle';
import { EPromoModalNames, usePromoModal } from '../modals';
import { getGiftsRequestStatusSelector } from '../selectors';
import type { Gift, GiftCartSlot } from '../types';
import { DepositSettingsContext } from './DepositSettingsContext';

/** Delay before the waiting state shows, in ms, so that the card doesn't flicker during a short load. */
const WAITING_DELAY = 300;

interface DepositBonusSlideProps {
  gift: Gift;
  type: GiftCartSlot;
  isActive: boolean;
  /** Called without a gift when it is deselected. */
  onChange: (gift?: Gift) => void;
}

export function DepositBonusSlide({ gift, type, isActive, onChange }: DepositBonusSlideProps) {
  const { t } = useTranslation();
  const getLabel = useGiftLabel(gift);
  const { title, subtitle } = gift.image_description;
  const isLoading = useSelector(getGiftsRequestStatusSelector) === ERequestStatus.PENDING;
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(isLoading), isLoading ? WAITING_DELAY : 0);
    return () => clearTimeout(timer);
  }, [isLoading]);
  const { customActivate } = useContext(DepositSettingsContext);
  const showGift = usePromoModal(type === 'cash_bonus' ? EPromoModalNames.giftDetails : EPromoModalNames.giftInfo);
  const showGiftHelp = () => {
    const activate = customActivate && (() => customActivate(type, gift));
    // `true` opens it on top of the current modal.
    showGift({ giftId: gift.id, stayOnPage: true, customActivate: activate }, true);
  };
  return (
    <CardGift
      outline
      isSelected={isActive}
      isWaiting={isWaiting}
      label={[title, subtitle].filter(Boolean).join(' ')}
      onToggle={() => !isLoading && onChange(isActive ? undefined : gift)}
      action={
        <ButtonBox accessibilityLabel={getLabel(t('Information'))} hitSlop={14} onPress={showGiftHelp}>
          <IconBox icon="information" kind="info" size="xs" radial />
        </ButtonBox>
      }
    >
      <DefaultGiftPicture gift={gift} height={94} />
    </CardGift>
  );
}
