import type { Id } from '@/core/http/readers';
import { useTranslation } from '@/core/language/useTranslation';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import type { RecordModalProps } from '@/system/modals/types';
import { Modal, ModalContent, ModalHeader } from '@/ui/modal';
import { Swiper, SwiperArrow, SwiperSlide } from '@/ui/swiper';
import { Typography } from '@/ui/typography';
import { usePromoModalClose } from '../modals';
import type { Gift } from '../types';
import { GiftAntiLooserCard } from './GiftAntiLooserCard';

/** Modal with the gifts that the player has just received. */
export function GiftAntiLooserPresent({ id, record: gifts }: RecordModalProps<{ giftIds: Id[] }, Gift[]>) {
  const { t } = useTranslation();
  const close = usePromoModalClose(id);
  return (
    <Modal onClose={close}>
      <ModalHeader onClose={close}>
        <Typography role="heading" size="xl" align="center" kind="brand-color-2-500">
          {t('We have a gift for you!')}
        </Typography>
      </ModalHeader>
      <ModalContent>
        <Swiper
          width={290}
          height={300}
          leftArrow={<SwiperArrow direction="left" />}
          rightArrow={<SwiperArrow direction="right" />}
        >
          {gifts.map((gift, index) => (
            <SwiperSlide key={gift.id} index={index}>
              <GiftAntiLooserCard gift={gift} closeModal={close} />
            </SwiperSlide>
          ))}
        </Swiper>
        <MovedItemsGuard ids={gifts.map(({ id }) => id)} />
      </ModalContent>
    </Modal>
  );
}
