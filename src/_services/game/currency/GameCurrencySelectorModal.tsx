import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useEffectOn } from '@/core/useEffectOn';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { RadioButton } from '@/ui/form';
import { SvgUri } from '@/ui/image';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography, Untranslated } from '@/ui/typography';
import { useGameCurrencySelectorModalMessages } from '../messages';
import { type GameCurrencySelectorSettings, usePlayGamesModalClose } from '../modals';
import { EPlayGamesNotificationNames, usePlayGamesNotificationClose } from '../notifications';
import { leaveWithoutCurrency, useGameCurrencies, useSaveGameCurrency } from './gameCurrencies';

/** Lets the player choose the game currency. */
export function GameCurrencySelectorModal({ id, settings }: ModalProps<GameCurrencySelectorSettings>) {
  const { height } = useWindowDimensions();
  const messages = useGameCurrencySelectorModalMessages();
  const { close, currencies, canChoose, currency, setCurrency, isSaveDisabled, save } = useGameCurrencySelectorModal(
    id,
    settings,
  );
  const mustChoose = settings.hideClose;
  // If the player must choose, a press outside the modal does nothing, and "back" leaves the game.
  const cancel = mustChoose ? leaveWithoutCurrency : close;
  // Without a currency to choose, the player can only leave.
  const hasCloseButton = !mustChoose || !canChoose;

  return (
    <Modal onClose={mustChoose ? undefined : close} onBack={cancel} modalWrapStyles={{ maxHeight: height - 50 }}>
      <ModalHeader onClose={hasCloseButton ? cancel : undefined}>{messages.selectCurrency}</ModalHeader>
      <ModalContent style={{ maxHeight: height * 0.45 }} styleContentWrap={stylesBase.content}>
        <Typography align="center">{messages.pleaseSelect}</Typography>
        <View role="radiogroup" aria-label={messages.selectCurrency} style={stylesBase.list}>
          {currencies.map(({ currency: code, icon }) => (
            <RadioButton
              key={code}
              aria-label={code}
              checked={code === currency}
              onChange={() => setCurrency(code)}
              style={stylesBase.cell}
            >
              <View style={stylesBase.label}>
                {icon && <SvgUri uri={icon} width={20} height={20} />}
                <Typography strong>
                  <Untranslated>{code}</Untranslated>
                </Typography>
              </View>
            </RadioButton>
          ))}
        </View>
      </ModalContent>
      <ModalFooter>
        <Typography size="sm" kind="primary-1-300" align="center">
          {messages.selectedPreferences}
        </Typography>
        <ModalFooterItem>
          <Button text={messages.save} disabled={isSaveDisabled} onPress={save} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

function useGameCurrencySelectorModal(id: string, { blockSaveOnSameCurrency }: GameCurrencySelectorSettings = {}) {
  const close = usePlayGamesModalClose(id);
  const { currencies, current, isCurrentAllowed } = useGameCurrencies();
  const save = useSaveGameCurrency(close);
  const [currency, setCurrency] = useState(current.currency);

  // A game that was refused restarts by itself when the currency changes, for example to that of a gift.
  const [refusedCurrency] = useState(current.currency);
  const isAccepted = blockSaveOnSameCurrency && isCurrentAllowed && current.currency !== refusedCurrency;
  const closeNotice = usePlayGamesNotificationClose(EPlayGamesNotificationNames.gameNotPlayableWithGameCurrencyAlert);
  const closeAll = () => {
    close();
    closeNotice();
  };
  useEffectOn(() => isAccepted && closeAll(), isAccepted);

  const canSave = (code: string) => !blockSaveOnSameCurrency || code !== current.currency;

  return {
    close,
    currencies,
    canChoose: currencies.some(({ currency: code }) => canSave(code)),
    currency,
    setCurrency,
    isSaveDisabled: !canSave(currency),
    save: () => save(currency),
  };
}

const stylesBase = StyleSheet.create({
  content: { gap: 16 },
  list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '50%', minHeight: 32 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
