import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { setUserActiveCurrencyRequestStatusAction } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ModalProps } from '@/system/modals/types';
import { Button, ButtonBox } from '@/ui/button';
import { FoldArrow } from '@/ui/icon';
import { SvgUri } from '@/ui/image';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useGameCurrencyNotChosenModalMessages } from '../messages';
import { EPlayGamesModalNames, usePlayGamesModal, usePlayGamesModalClose } from '../modals';
import { leaveWithoutCurrency, useGameCurrencies, useSaveGameCurrency } from './gameCurrencies';

/** Asks for the game currency before the first game. The player must confirm or change it, or leave. */
export function GameCurrencyNotChosenModal({ id }: ModalProps) {
  const themed = useStylesTheme(getStylesTheme);
  const messages = useGameCurrencyNotChosenModalMessages();
  const { currencyData, buttonDisabled, handleChangeOpen, handleSubmit } = useGameCurrencyNotChosenModal(id);
  const { currency, icon, label } = currencyData;

  return (
    <Modal onBack={leaveWithoutCurrency}>
      <ModalContent withHeader={false} styleContentWrap={stylesBase.content}>
        <Typography>{messages.balanceIn}:</Typography>
        <ButtonBox style={[stylesBase.chip, themed.chip]} onPress={handleChangeOpen}>
          {icon && <SvgUri uri={icon} width={16} height={16} />}
          <Typography strong>{label || currency}</Typography>
          <FoldArrow size={12} color="primary-1-300" />
        </ButtonBox>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={messages.play} disabled={buttonDisabled} onPress={handleSubmit} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

function useGameCurrencyNotChosenModal(id: string) {
  const dispatch = useDispatch();
  const close = usePlayGamesModalClose(id);
  const showSelector = usePlayGamesModal(EPlayGamesModalNames.gameCurrencySelector);
  const { current, isCurrentAllowed } = useGameCurrencies();
  const save = useSaveGameCurrency(close);

  useEffect(() => {
    // Enables the header's currency selector, in case an earlier change of currency has left it disabled.
    dispatch(setUserActiveCurrencyRequestStatusAction(ERequestStatus.INIT));
  }, [dispatch]);

  return {
    currencyData: current,
    buttonDisabled: !isCurrentAllowed,
    handleChangeOpen: () => {
      showSelector({ hideClose: true });
      close();
    },
    handleSubmit: () => save(current.currency),
  };
}

const stylesBase = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
});

const getStylesTheme = ({ colors }: Theme) => ({
  chip: { backgroundColor: colors['secondary-18'] },
});
