/*
 * Signs a player in with a crypto wallet in two steps. The first gets a message and a token for
 * the wallet's address and shows them in the signing modal. The second sends the signed message
 * with the same token, which ties both steps together.
 */
import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { EAuthModalNames, sagaAuthModal } from '../../modals';
import { authCryptoWalletAction, getCryptoWalletSignAction } from '../actions';
import { allowSignInLink } from '../signInLink';

/** The only wallet that doesn't use WalletConnect. */
const METAMASK = 'metamask';

export function* userAuthenticationCryptoLoginSaga() {
  yield* takeEach(getCryptoWalletSignAction, getMessageToSignSaga, { onError: errorNotice });
  yield* takeEach(authCryptoWalletAction, checkSignedMessageSaga);
}

function* getMessageToSignSaga({
  wallet,
  wallet_public_address: address,
}: ReturnType<typeof getCryptoWalletSignAction>) {
  const { UserAuthentication } = yield* context('API');
  // Picks the API method by name: 'metamask' gives `loginByMetaMask`, and another wallet gives
  // `loginByWalletConnect`.
  const request = wallet === METAMASK ? 'loginByMetaMask' : 'loginByWalletConnect';
  const { message, token } = yield* call(() => UserAuthentication[request](address));
  yield* put(sagaAuthModal(EAuthModalNames.signMessageByCryptoWalletModal, { message, token, address, wallet }));
}

/** Opens the browser with the signed message. A link returns to the app, so no server error arrives here. */
function* checkSignedMessageSaga({ wallet, token, signedMessage, wallets }: ReturnType<typeof authCryptoWalletAction>) {
  const { UserAuthentication } = yield* context('API');
  // Has to come before the browser opens, so that the app already accepts the link when it
  // arrives.
  yield* call(allowSignInLink);
  const request = wallet === METAMASK ? 'loginByMetaMaskCallback' : 'loginByWalletConnectCallback';
  yield* call(() => UserAuthentication[request]({ token, signature: signedMessage, wallets }));
}
