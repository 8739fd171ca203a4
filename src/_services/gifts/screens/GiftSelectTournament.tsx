/*
 * Shows a gift's picture, expiry and long description in a modal, from which the player can
 * activate the gift or go to one of its tournaments. `GiftLongProps` builds the rows and is
 * exported, so it can be used outside this modal; it therefore takes the function that hides its
 * surroundings as a prop. That function travels down to the tournament links, which call it before
 * they navigate.
 */
import { StyleSheet, View } from 'react-native';
import { useLang } from '@/core/language/hooks';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { go } from '@/core/routing/history';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ListItemText } from '@/ui/list';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useGiftRequests } from '../activation';
import { DefaultGiftPicture, GiftPromoDescription } from '../cards';
import { useTranslatedProps } from '../hooks';
import { useGiftMessages } from '../messages';
import { type TournamentsModalSettings, usePromoModalClose } from '../modals';
import type { Gift } from '../types';
import { GiftExpiry } from './GiftExpiry';

/** Modal with the details of a tournament booster and links to its tournaments. */
export function GiftSelectTournament({ id, settings, record: gift }: RecordModalProps<TournamentsModalSettings, Gift>) {
  const { back, activate } = useGiftMessages();
  const close = usePromoModalClose(id);
  const { accept } = useGiftRequests();
  // The activate button needs two things: the opener must ask for it with `showActivate`, and the
  // gift must not be activated yet. It passes `close` to `accept` as a callback instead of closing
  // the modal at once.
  return (
    <Modal onClose={close}>
      <ModalContent withHeader={false} fullWidth styleContentWrap={stylesBase.content}>
        <DefaultGiftPicture gift={gift} />
        <GiftExpiry gift={gift} />
        <GiftPromoDescription style={stylesBase.description}>
          <GiftLongProps gift={gift} hideModal={close} />
        </GiftPromoDescription>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={back} onPress={close} />
        </ModalFooterItem>
        {settings.showActivate && !gift.is_activated && (
          <ModalFooterItem>
            <Button kind="primary1" text={activate} onPress={() => accept(gift, close)} />
          </ModalFooterItem>
        )}
      </ModalFooter>
    </Modal>
  );
}

/**
 * Shared by the rows and the tournament links inside them.
 */
interface DetailsProps {
  gift: Gift;
  /**
   * Called when a tournament link is pressed, just before the page changes. The owner of the
   * surrounding modal supplies it.
   */
  hideModal: () => void;
}

/** Rows of the gift's long description, with the tournaments and the number of games of a tournament booster. */
export function GiftLongProps({ gift, hideModal }: DetailsProps) {
  const { Tournaments, Games, Any } = useGiftMessages();
  // These rows appear for gifts of all types; the tournaments and the games are added for a
  // `tournament_booster` alone.
  const lines = useTranslatedProps(gift.long_description.props);
  // An empty list of games reads as no restriction: 3 games show "3", while 0 is falsy and shows
  // the text `Any`.
  return (
    <View style={stylesBase.lines}>
      {lines.map(({ key, label, value }) => (
        <ListItemText key={key} firstElement={label} secondElement={value} />
      ))}
      {gift.type === 'tournament_booster' && (
        <>
          <View style={stylesBase.tournaments}>
            <ListItemText firstElement={`${Tournaments}:`} />
            <TournamentsLongProps gift={gift} hideModal={hideModal} />
          </View>
          <ListItemText firstElement={`${Games}:`} secondElement={gift.games.length || Any} />
        </>
      )}
    </View>
  );
}

function TournamentsLongProps({ gift: { tournaments }, hideModal }: DetailsProps) {
  const { Any } = useGiftMessages();
  const lang = useLang();
  // No tournaments listed means the booster isn't tied to particular ones, so `Any` appears
  // instead of links.
  if (!tournaments.length) return <ListItemText secondElement={Any} />;
  // A name falls back to English if the player's language is unknown, has no entry or has an empty
  // one, which is why `||` is used and not `??`. With `{ en: 'Spring', de: '' }` a German player
  // sees "Spring".
  return (
    <View style={stylesBase.links}>
      {tournaments.map(({ slug, name }) => (
        <Typography
          key={slug}
          role="link"
          size="sm"
          kind="brand-color-3-500"
          onPress={() => {
            // Hides the modal first, so that it doesn't stay open over the tournament page.
            hideModal();
            go(`/tournaments/${slug}`);
          }}
        >
          {unescapeHtml(name[lang ?? ''] || name.en)}
        </Typography>
      ))}
    </View>
  );
}

/**
 * `links` may shrink, so that long tournament names wrap beside their label instead of pushing out
 * of the row.
 */
const stylesBase = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  description: { height: 'auto' },
  lines: { gap: 8 },
  tournaments: { flexDirection: 'row', gap: 8 },
  links: { flexShrink: 1, gap: 8 },
});
