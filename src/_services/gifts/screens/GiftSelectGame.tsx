/*
 * Lets the player choose one of a gift's games and starts it. Pressing a card doesn't run the
 * card's usual action: `startGame` takes its place, removes the open modals and dispatches the
 * game together with the gift's currency. The size of a card depends on the kind of game and the
 * current layout version, looked up in a table that is built once for the module.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GameCard, isLiveTable } from '@/_services/games/cards/GameCard';
import { playGame } from '@/_services/games/play';
import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { removeAllModal } from '@/system/modals/actions';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { LongList } from '@/ui/scroll/LongList';
import { addLayoutStyles } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../messages';
import { type GamesModalSettings, usePromoModalClose } from '../modals';
import type { Gift } from '../types';

/** Modal with the games of a gift. They start in the gift's currency. */
export function GiftSelectGame({ id, record: { games, game_currency } }: RecordModalProps<GamesModalSettings, Gift>) {
  const { chooseYourGame, back } = useGiftMessages();
  const close = usePromoModalClose(id);
  const version = useSelector(getLayoutVersionSelector);
  const dispatch = useDispatch();
  // Four values reach `playGame`: three from the chosen game, and `game_currency` from the gift,
  // so the currency is the same whichever card is pressed.
  const startGame = ({ gid, operator, is_iframe_allowed }: CasinoGame | LiveDealersGame) => {
    // Removes this modal and others that may be open behind it before the game starts, so none of
    // them covers it.
    dispatch(removeAllModal());
    dispatch(playGame({ gid, operator, is_iframe_allowed, game_currency }));
  };

  return (
    <Modal onClose={close}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center" kind="brand-color-2-500">
          {chooseYourGame}
        </Typography>
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.games}>
        <LongList>
          {games.map((game) => (
            <View key={game.gid} style={cardSizes[`${isLiveTable(game) ? 'liveDealers' : 'casino'}_${version}`]}>
              <GameCard game={game} onclickToReplace={() => startGame(game)} />
            </View>
          ))}
        </LongList>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={back} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/**
 * The versions used as keys below are the ones whose size differs from the common one of that kind
 * of game. The component looks sizes up as prefix, underscore, version, so the prefixes must stay
 * `casino` and `liveDealers`. An aspect ratio is width divided by height: 192 at 0.86 is about 223
 * high, and 256 at 1.14 about 225.
 */
const { B2B1, B2B2 } = ELayoutVersion;
/** Sizes of the game cards, by kind of game and layout version. */
const cardSizes = {
  ...addLayoutStyles(
    { [B2B2]: { width: 175, aspectRatio: 1 } },
    { commonStyles: { width: 192, aspectRatio: 0.86 }, prefix: 'casino' },
  ),
  ...addLayoutStyles(
    { [B2B1]: { width: 256, aspectRatio: 1.14 } },
    { commonStyles: { width: 175, aspectRatio: 1 }, prefix: 'liveDealers' },
  ),
};

/**
 * The cards have fixed widths, so the row wraps as soon as the next card no longer fits.
 */
const stylesBase = StyleSheet.create({
  games: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});
