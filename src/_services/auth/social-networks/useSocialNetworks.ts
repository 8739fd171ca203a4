import { useSelector } from 'react-redux';
import { APIService } from '@/core/http/ServiceNative';
import type { SocialNetwork } from '@/core/init-data/records';
import { logError } from '@/core/log';
import { showBlockingAlert } from '@/platform/alert';
import { allowSignInLink } from '../authentication/signInLink';
import { getRegistrationConstructorFormSelector } from '../registration/selectors';
import { useSocialNetworksMessages } from './messages';

/** Crypto wallets, which the server also lists, but the app doesn't support yet. */
const WALLETS = ['metamask', 'wallet_connect'];

export function useSocialNetworks() {
  return { socials: useSelector(getRegistrationConstructorFormSelector)?.social_auth_networks ?? [] };
}

export const withoutCryptoWallets = (networks: SocialNetwork[]) =>
  networks.filter(({ name }) => !WALLETS.includes(name));

export const NETWORKS_IN_ROW = 2;

export const useOtherNetworks = () => withoutCryptoWallets(useSocialNetworks().socials).slice(NETWORKS_IN_ROW);

export function useCheckSocialButtons() {
  const { ok } = useSocialNetworksMessages();
  return {
    handlePress: async ({ href, name }: Pick<SocialNetwork, 'href' | 'name'>) => {
      if (WALLETS.includes(name)) return logError('Metamask/wallet_connect not installed yet');
      try {
        // The sign-in ends with a link back into the app.
        await allowSignInLink();
        await APIService.redirectToUrl(href);
      } catch (error) {
        const title = `Problem with opening this url: ${href}, Error: `;
        const message = error instanceof Error ? error.message : String(error);
        showBlockingAlert({ title, message, button: ok, onPress: () => {} });
      }
    },
  };
}
