import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { TabPane, Tabs } from '@/ui/tabs';
import { Typography } from '@/ui/typography';
import { useActivateGift } from '../../activation';
import { useGiftMessages } from '../../messages';
import type { GiftDetailsWindow } from '../../modals';
import type { Gift } from '../../types';
import { GiftDescription } from '../GiftDescription';
import { CardCasino, CardLiveDealers, CardSport } from './cards';
import { useTabNavigate } from './useTabNavigate';

const cards = { casino: CardCasino, livedealers: CardLiveDealers, sport: CardSport };

const looks = {
  casino: { text: 'Casino', color: 'brand-color-2-500' },
  livedealers: { text: 'Live Dealers', color: 'brand-color-1-500' },
  sport: { text: 'Sport', color: 'brand-color-3-500' },
} as const;

/** The terms of a cash bonus, by product. */
export function GiftDetails({
  settings: { activated, customActivate, stayOnPage },
  record: gift,
}: RecordModalProps<GiftDetailsWindow, Gift>) {
  const { t } = useTranslation();
  const { congratulations, cancel, activate, continue: goOn } = useGiftMessages();
  const { closeModal, onActivate } = useActivateGift(gift, stayOnPage, customActivate);
  const { tabs, tab, onSelectTab } = useTabNavigate();
  const { height } = useWindowDimensions();
  const Card = tab && cards[tab];
  const hasWords = (type: keyof typeof looks) => t(looks[type].text).includes(' ');
  const canWrap = tabs.some(hasWords);

  return (
    <Modal onClose={closeModal} modalStyles={{ maxHeight: height - 50 }}>
      <ModalHeader>
        <View role="heading">
          {gift.is_activated ? (
            <Typography size="lg" strong align="center" kind="brand-color-2-500">
              {congratulations}
            </Typography>
          ) : (
            <GiftDescription gift={gift} size="lg" strong kind="brand-color-2-500" />
          )}
        </View>
      </ModalHeader>
      <Tabs>
        {tabs.map((type, index) => (
          <TabPane
            key={type}
            {...looks[type]}
            text={t(looks[type].text)}
            icon={type}
            iconCircle
            fixedColor
            active={type === tab}
            index={index}
            onChange={() => onSelectTab(type)}
            style={
              tabs.length === 1 ? stylesBase.alone : [stylesBase.tab, canWrap && !hasWords(type) && stylesBase.whole]
            }
          />
        ))}
      </Tabs>
      <ModalContent>{Card && <Card key={tab} gift={gift} bonus={activated?.bonus} />}</ModalContent>
      <ModalFooter>
        {gift.is_activated ? (
          <ModalFooterItem>
            <Button text={goOn} onPress={closeModal} />
          </ModalFooterItem>
        ) : (
          <>
            <ModalFooterItem>
              <Button kind="link" text={cancel} onPress={closeModal} />
            </ModalFooterItem>
            <ModalFooterItem>
              <Button text={activate} onPress={onActivate} />
            </ModalFooterItem>
          </>
        )}
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({
  // Each as wide as its label asks for.
  tab: { flexBasis: 'auto' },
  // Where room is short, a label of several words wraps, and no word breaks.
  whole: { flexShrink: 0 },
  alone: { borderBottomWidth: 0 },
});
