/*
 * Shows the terms of a bonus in tabs by product, before activation as an offer and afterwards as a
 * confirmation. `useTabNavigate` supplies the tabs and the selected one, and that name picks the
 * card, the tab's look and its style. `useActivateGift` supplies the actions for the footer.
 * `gift.is_activated` switches the heading and the buttons together: the description with cancel
 * and activate, or congratulations with a single button to continue.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { TabPane, Tabs } from '@/ui/tabs';
import { Typography } from '@/ui/typography';
import { useActivateGift } from '../../activation';
import { useGiftMessages } from '../../messages';
import type { GiftDetailsModalSettings } from '../../modals';
import type { Gift } from '../../types';
import { GiftDescription } from '../GiftDescription';
import { CardCasino, CardLiveDealers, CardSport } from './cards';
import { useTabNavigate } from './useTabNavigate';

/**
 * The keys are the names of the tabs. A further product needs an entry here, in `tabProps` and in
 * `stylesBase`, which are all indexed by the same name.
 */
const cards = { casino: CardCasino, livedealers: CardLiveDealers, sport: CardSport };

/**
 * `text` is passed through `t` when the tab is rendered, so these are keys for translation and not
 * final labels. `as const` keeps the colours as literal types instead of plain strings.
 */
const tabProps = {
  casino: { text: 'Casino', color: 'brand-color-2-500' },
  livedealers: { text: 'Live Dealers', color: 'brand-color-1-500' },
  sport: { text: 'Sport', color: 'brand-color-3-500' },
} as const;

/** Modal with the terms of a cash bonus, in a tab for each product. Also opens once the bonus is activated. */
export function GiftDetails({
  settings: { activationEvent, customActivate, stayOnPage },
  record: gift,
}: RecordModalProps<GiftDetailsModalSettings, Gift>) {
  const { t } = useTranslation();
  const { congratulations, cancel, activate, continue: continueText } = useGiftMessages();
  // The hook gets both settings that change activation, so this component needs no cases of its
  // own for them. `closeModal` serves the modal, the cancel button and the button to continue.
  const { closeModal, onActivate } = useActivateGift(gift, stayOnPage, customActivate);
  const { tabs, tab, onSelectTab } = useTabNavigate();
  const { height } = useWindowDimensions();
  // Without a selected tab there is no card, and the area below the tabs stays empty.
  const Card = tab && cards[tab];

  // The modal stays 50 below the height of the window, so a window of 800 allows 750. The value is
  // read again on each render and follows a rotated or resized window. The card gets the bonus
  // from `activationEvent`; without that event it is undefined, and the terms come from the gift
  // alone.
  return (
    <Modal onClose={closeModal} modalStyles={{ maxHeight: height - 50 }}>
      {/* The description scrolls, too: it may contain whole terms. */}
      <ModalContent fullWidth style={stylesBase.content}>
        <ModalHeader role="heading">
          {gift.is_activated ? (
            <Typography size="lg" strong align="center" kind="brand-color-2-500">
              {congratulations}
            </Typography>
          ) : (
            <GiftDescription gift={gift} headline={{ size: 'lg', strong: true, kind: 'brand-color-2-500' }} />
          )}
        </ModalHeader>
        <Tabs>
          {tabs.map((type, index) => (
            <TabPane
              key={type}
              {...tabProps[type]}
              text={t(tabProps[type].text)}
              icon={type}
              iconCircle
              fixedColor
              active={type === tab}
              index={index}
              onChange={() => onSelectTab(type)}
              style={[stylesBase[type], tabs.length === 1 && stylesBase.alone]}
            />
          ))}
        </Tabs>
        <View style={stylesBase.card}>{Card && <Card gift={gift} bonus={activationEvent?.bonus} />}</View>
      </ModalContent>
      <ModalFooter>
        {gift.is_activated ? (
          <ModalFooterItem>
            <Button text={continueText} onPress={closeModal} />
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

/**
 * `alone` comes last in the tab's style list, so a single tab loses its bottom border whichever
 * product it is.
 */
const stylesBase = StyleSheet.create({
  content: { marginTop: 0 },
  card: { paddingTop: 8, paddingHorizontal: 16 },
  // A longer label gets a wider tab. On narrow screens only "Live Dealers" wraps.
  casino: { flexBasis: 'auto', flexShrink: 0 },
  livedealers: { flexBasis: 'auto' },
  sport: { flexBasis: 'auto', flexShrink: 0 },
  alone: { borderBottomWidth: 0 },
});
