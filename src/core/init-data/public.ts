/*
 * Reads single parts of `state.initData` for code outside this folder. The selectors are plain
 * functions that return what the state holds without copying it, so with `useSelector` a component
 * is drawn again only if that part was replaced. Many of the values are undefined if the server
 * didn't send them, and callers have to allow for that.
 */
import type { RootState } from '@/app/state';
import { EInitDataServices } from './enums';
import { getInitDataCasinoGameCategoriesSelector, getInitDataLiveDealersGameCategoriesSelector } from './selectors';

// Exports that the platform specifies and no screen uses yet. The separate file keeps them out of the first bundle.

export const baseSelector = (state: RootState) => state.initData;

// Services
export const getInitDataSuperMainServiceSelector = (state: RootState) => state.initData.services?.supermain;
/**
 * Undefined if the service is disabled or no services are stored. An enabled service without
 * settings is an empty object, which is truthy, so a plain truth check works.
 */
export const getInitDataInteractiveMapServiceSelector = (state: RootState) => state.initData.services?.interactive_map;
export const getInitDataAmbassadorsServiceSelector = (state: RootState) => state.initData.services?.ambassadors;
/**
 * Returns a selector rather than the categories, so it takes two calls:
 * `getInitDataCategories('livedealers')(state)`. Any other section, and none at all, selects the
 * casino's categories.
 */
export const getInitDataCategories = (section?: string) =>
  section === EInitDataServices.LIVEDEALERS
    ? getInitDataLiveDealersGameCategoriesSelector
    : getInitDataCasinoGameCategoriesSelector;

// Registration and sign-in
export const getInitDataPhoneSettingsSelector = (state: RootState) => state.initData.phoneSettings;
export const getInitDataSmsRecoveryLength = (state: RootState) => state.initData.smsRecoveryLength;
/** The networks that are offered in the current language. */
export const getSocialNetworksSelector = ({ initData }: RootState) => initData.socialNetworks?.[String(initData.lang)];
export const getGoogleClientIdSelector = (state: RootState) => state.initData.googleClientId;
export const getSignUpBonusTermsHtml = (state: RootState) => state.initData.signupBonusTermsHtml;

// Addresses, menus and content
export const getInitDataStaticUrlSelector = (state: RootState) => state.initData.staticUrl;
export const getInitDataPwaUrl = (state: RootState) => state.initData.pwaUrl;
export const getInitDataNativeClientDownloadLinkSelector = (state: RootState) =>
  state.initData.nativeClientDownloadLink;
export const getInitDataShowNativeClientDownloadLinkSelector = (state: RootState) =>
  state.initData.showNativeClientDownloadLink;
export const getInitDataMenuItemsSelector = (state: RootState) => state.initData.menuItems;
export const getInitDataDesktopMenu = (state: RootState) => state.initData.desktopMenu;
/**
 * A complete record stores this object even if the server sends no seal, so check the single ids
 * `apg`, `emg` and `anj` instead of the object.
 */
export const getInitDataSealsSelector = (state: RootState) => state.initData.seals;
export const getInitDataSmartSenderUrlSelector = (state: RootState) => state.initData.smartSenderUrl;

// Brand and outside services
export const getInitDataAliasNameSelector = (state: RootState) => state.initData.aliasName;
/**
 * Matches the text anywhere in the project's name, in lower case only. `Boolean` turns the
 * undefined of an absent name into false.
 */
export const getIsOrvessa = (state: RootState) => Boolean(state.initData.projectName?.includes('orvessa'));
export const getInitDataIsMasterDomainSelector = (state: RootState) => state.initData.isMasterDomain;
export const getInitDataWalletConnectSettingsSelector = (state: RootState) => state.initData.walletConnect;

export enum EGamesMenuSpec {
  SEARCH = 'search',
}

/** Always true, because there are no test builds. */
export const isProduction = () => true;

/** Whether this is the Tessaro build. */
export const isTessaro = () => process.env.EXPO_PUBLIC_TESSARO === 'true';
