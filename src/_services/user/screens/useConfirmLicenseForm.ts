import { useForm, useFormState } from 'react-hook-form';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/state';
import { go } from '@/core/routing/history';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { userAuthLogout } from '@/core/session/actions';
import { useEffectOn } from '@/core/useEffectOn';
import { useConfirmLicenseModalTranslationMessages } from '@/system/modals/system/messages';
import { ESystemModalNames, useSystemModalClose } from '@/system/modals/system/modals';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';
import { acceptTerms, getUserInfoPartialAction } from '../actions';
import { getUserPrivacyPolicyAcceptedSelector, getUserTerms, getUserTermsAcceptedSelector } from '../selectors';

interface Agreements {
  agreement: boolean;
  gdpr: boolean;
}

/** Form to accept the changed terms, or with `isPrivacy` the changed privacy policy. */
export function useConfirmLicenseForm(isPrivacy: boolean) {
  const dispatch = useDispatch();
  const messages = useConfirmLicenseModalTranslationMessages();
  const { showAgreeWithTerms, showDataPolicy } = useSelector(getUserTerms);
  const closeModal = useSystemModalClose(ESystemModalNames.confirmLicenseModal);
  const notify = useSystemNotification(ESystemNotificationNames.notAgreedLicenseTerms);

  const methods = useForm<Agreements>({ mode: 'onChange', defaultValues: { agreement: false, gdpr: false } });
  const { isSubmitting } = useFormState({ control: methods.control });

  const store = useStore<RootState>();
  const dispatchAndWait = useDispatchAndWait();
  const getIsAccepted = isPrivacy ? getUserPrivacyPolicyAcceptedSelector : getUserTermsAcceptedSelector;
  const isAccepted = useSelector(getIsAccepted);
  useEffectOn(() => {
    if (isAccepted) closeModal();
  }, isAccepted);

  const signOutIfNotAccepted = async () => {
    // The terms may have been accepted on another device meanwhile.
    await dispatchAndWait(getUserInfoPartialAction(['terms_accepted', 'privacypolicy_accepted']));
    if (getIsAccepted(store.getState())) return;
    // `dispatchAndWait` would also wait until the server knows of the sign-out.
    await new Promise<void>((callback) => dispatch(userAuthLogout({ callback })));
    go('/');
    closeModal();
    const document = isPrivacy ? messages.privacyPolicy : messages.termsAndConditions;
    notify({ status: 'error', showOnAllPages: true, settings: { document } });
  };

  const onSubmit = methods.handleSubmit(({ agreement, gdpr }) => {
    const areTermsAgreed = agreement || !showAgreeWithTerms;
    const isDataPolicyAgreed = gdpr || !showDataPolicy;
    const isAgreed = isPrivacy ? agreement : areTermsAgreed && isDataPolicyAgreed;
    if (!isAgreed) return signOutIfNotAccepted();
    return dispatchAndWait(
      acceptTerms(
        isPrivacy ? { privacypolicy_accepted: true } : { terms_accepted: true, data_protection_policy_accepted: true },
      ),
    );
  });

  return { methods, onSubmit, isSubmitting, closeModal };
}
