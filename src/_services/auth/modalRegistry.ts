import type { ComponentType } from 'react';
import { lazyPart } from '@/core/lazyPart';
import { RegisterModal } from '@/system/modals/registry';
import type { ModalProps } from '@/system/modals/types';
import { EAuthModalNames } from './modals';

type Screens = typeof import('./screens');

/** They load together with the pages, with which they share much. */
const screen = <Settings extends object = object>(pick: (screens: Screens) => ComponentType<ModalProps<Settings>>) =>
  lazyPart(async () => pick(await import('./screens')));

RegisterModal({
  [EAuthModalNames.confirmEmailByCodeModal]: screen((screens) => screens.ConfirmEmailByCodeModal),
  [EAuthModalNames.socialNetworksErrorModal]: screen((screens) => screens.SocialNetworksErrorModal),
  [EAuthModalNames.socialNetworksModal]: screen((screens) => screens.SocialNetworksModal),
  [EAuthModalNames.twoFACheckModal]: screen((screens) => screens.TwoFACheckModal),
  [EAuthModalNames.confirmOntarioTermsModal]: screen((screens) => screens.ConfirmOntarioTermsModal),
  [EAuthModalNames.biometricRegistrationPromptModal]: screen((screens) => screens.BiometricRegistrationPromptModal),
});
