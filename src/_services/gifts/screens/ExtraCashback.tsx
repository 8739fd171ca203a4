import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import type { ModalProps, RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ListItemText } from '@/ui/list';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { getGiftCollectExtraCashback } from '../actions';
import { useActivateButton, useOnClickActivate } from '../activation';
import { CardGift, DefaultGiftPicture } from '../cards';
import { useTranslatedProps } from '../hooks';
import { useGiftMessages } from '../messages';
import { type GiftModalSettings, usePromoModalClose } from '../modals';
import type { Gift } from '../types';
import { GiftDescription } from './GiftDescription';
import { GiftExpiry } from './GiftExpiry';

/** Modal with the details of an extra cashback, which can be activated there. */
export function GiftExtraCashBackDetails({ id, record: gift }: RecordModalProps<GiftModalSettings, Gift>) {
  const { back } = useGiftMessages();
  const close = usePromoModalClose(id);
  const onActivate = useOnClickActivate(gift);
  const lines = useTranslatedProps(gift.long_description.props);
  const buttonLook = useActivateButton(gift);

  return (
    <Modal onClose={close}>
      <ModalContent withHeader={false} styleContentWrap={stylesBase.content}>
        <CardGift>
          <DefaultGiftPicture gift={gift} />
        </CardGift>
        <GiftExpiry gift={gift} />
        {lines.map(({ key, label, value }) => (
          <ListItemText
            key={key}
            firstElement={label}
            firstElementSize="m"
            secondElement={value}
            secondElementSize="m"
          />
        ))}
        <ActivationConditions conditions={gift.long_description.activation_conditions} />
        <GiftDescription gift={gift} />
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={back} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button
            {...buttonLook}
            onPress={() => {
              close();
              onActivate?.();
            }}
          />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

function ActivationConditions({ conditions }: { conditions: { key: string; value: string }[] }) {
  const { t } = useTranslation();
  const { activationCondition } = useGiftMessages();
  if (!conditions.length) return null;
  return (
    <View style={stylesBase.conditions}>
      <Typography align="center">{`${activationCondition}:`}</Typography>
      {conditions.map(({ key, value }) => (
        <View key={key}>
          <Typography align="center" kind="primary-1-300">{`${t(key)}:`}</Typography>
          <Typography align="center">{t(value)}</Typography>
        </View>
      ))}
    </View>
  );
}

/** Modal that asks to confirm collecting the cashback, since that is possible only once. */
export function GiftExtraCashBackCollect({ id, record: gift }: RecordModalProps<GiftModalSettings, Gift>) {
  const { t } = useTranslation();
  const { collectCashbackOnce, cancel, ok } = useGiftMessages();
  const close = usePromoModalClose(id);
  const dispatch = useDispatch();
  const collectCashback = () => {
    dispatch(getGiftCollectExtraCashback(gift.id));
    close();
  };
  return (
    <Modal onClose={close}>
      <Title>{t('Are you sure you want to collect {{title}}?', { title: gift.image_description.title })}</Title>
      <ModalContent>
        <Typography align="center">{collectCashbackOnce}</Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={cancel} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button once text={ok} onPress={collectCashback} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/** Modal shown after the activation of an extra cashback. */
export function GiftExtraCashBackActivated({ id }: ModalProps) {
  const { extraCashbackActivated, nextHours, youCanCollectCashback, ok } = useGiftMessages();
  const close = usePromoModalClose(id);
  return (
    <Modal onClose={close}>
      <Title>{extraCashbackActivated}</Title>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Typography align="center">{nextHours}</Typography>
        <Typography align="center">{youCanCollectCashback}</Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={ok} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

function Title({ children }: { children: string }) {
  return (
    <ModalHeader>
      <Typography role="heading" size="lg" strong align="center" kind="brand-color-2-500">
        {children}
      </Typography>
    </ModalHeader>
  );
}

const stylesBase = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  conditions: { gap: 8 },
});
