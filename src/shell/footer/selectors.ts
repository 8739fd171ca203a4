/*
 * Hands out the footer's slice of the root state, or a single field of it, for `useSelector`. The
 * stored reference is returned as it is, so a component that reads one field is not rendered again
 * because another has changed. Callers add their own fallbacks, as a new `[]` made here would
 * differ on each call.
 */
import type { RootState } from '@/app/state';

/** @public Not used yet. */
export const getFooterSelector = ({ footer }: RootState) => footer;
export const getFooterItemsSelector = ({ footer }: RootState) => footer.footer_items;
export const getPaymentIconsSelector = ({ footer }: RootState) => footer.payment_icons;
export const getSocialNetworkIconsSelector = ({ footer }: RootState) => footer.social_network_icons;
export const getLegalInfoHTMLSelector = ({ footer }: RootState) => footer.legal_info_html;
export const getProviderIconsSelector = ({ footer }: RootState) => footer.provider_icons;
export const getPartnerIconsSelector = ({ footer }: RootState) => footer.partners_icons;
export const getDisableFooterSelector = ({ footer }: RootState) => footer.disable_footer;
/** @public Not used yet. */
export const getFooterStatusSelector = ({ footer }: RootState) => footer.status;
