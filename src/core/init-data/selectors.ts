import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { settings } from '@/core/settings';
import { type EFeatureFlags, EInitDataRegulation, EInitDataServices } from './enums';

// Languages
export const getInitDataLanguageSelector = (state: RootState) => state.initData.lang;
export const getInitDataAllLanguagesSelector = (state: RootState) => state.initData.langs;
export const getInitDataDefaultLangSelector = (state: RootState) => state.initData.defaultLang;
export const getInitDataRootLanguageSelector = (state: RootState) => state.initData.rootLang;
export const getInitDataLangSettingsSelector = (state: RootState) => state.initData.langSettings;
export const getInitDataLangSettingsBySlug = createSelector(
  getInitDataLangSettingsSelector,
  getInitDataLanguageSelector,
  (settings, lang) => settings?.find(({ slug }) => slug === lang),
);

// Services, flags and switches
export const getInitDataServicesSelector = (state: RootState) => state.initData.services;
export const getIsServiceEnabledSelector = (service: EInitDataServices) => (state: RootState) =>
  Boolean(state.initData.services?.[service]);
/** The key of the section that the root path shows. */
export const getInitDataMainSectionSelector = createSelector(getInitDataServicesSelector, (services = {}) => {
  const keys = Object.keys(services) as EInitDataServices[];
  return keys.find((key) => services[key]?.is_main_section) ?? null;
});

export const getInitDataCasinoServiceSelector = (state: RootState) => state.initData.services?.casino;
export const getInitDataLiveDealersServiceSelector = (state: RootState) => state.initData.services?.livedealers;
export const getInitDataSportServiceSelector = (state: RootState) => state.initData.services?.sport;
export const getInitDataSupportServiceSelector = (state: RootState) => state.initData.services?.chat_widget;
export const getInitDataFinanceServiceSelector = (state: RootState) => state.initData.services?.finance;
export const getInitDataSectionDefaultSelector = (state: RootState) => state.initData.services?.casino?.url || '/';
export const getInitDataCasinoGameCategoriesSelector = (state: RootState) =>
  state.initData.services?.casino?.categories;
export const getInitDataLiveDealersGameCategoriesSelector = (state: RootState) =>
  state.initData.services?.livedealers?.categories;
export const getInitDataSportMobileClosedBetslipSelector = (state: RootState) =>
  state.initData.services?.sport?.hideMobileClosedBetslip;
export const getInitDataFeatureFlagsSelector = (state: RootState) => state.initData.featureFlags;
export const getIsFeatureFlagEnableSelector = (flag: EFeatureFlags) => (state: RootState) =>
  state.initData.featureFlags?.[flag];
export const getInitDataFeaturesSelector = (state: RootState) => state.initData.features;
export const getNotAllowedSelector = (state: RootState) => state.initData.meta.notAllowed;

// Regulation and limits
export const getInitDataRegulationSelector = (state: RootState) => state.initData.regulation;
export const getIsWL = ({ initData: { regulation } }: RootState) =>
  regulation === EInitDataRegulation.MGA || regulation === EInitDataRegulation.ONTARIO;
export const getIsMaltaSelector = (state: RootState) => state.initData.isMalta;
export const getInitDataTakeABreakChoicesSelector = ({ initData }: RootState) =>
  initData.takeABreakChoices?.[String(initData.regulation)];
export const getInitDataSelfExclusionChoicesSelector = ({ initData }: RootState) =>
  initData.selfExclusionChoices?.[String(initData.regulation)];
export const getInitDataAllowedAgeSelector = (state: RootState) => state.initData.minAllowedAge || 18;
export const getLogoutAfterSelector = (state: RootState) => state.initData.logOutAfter;
export const getInitDataDisabledRegistrationSelector = (state: RootState) => state.initData.disabledRegistration;
export const getInitDataDisabledLoginSelector = (state: RootState) => state.initData.disabledLogin;

// Money
export const getInitDataCurrencySelector = (state: RootState) => state.initData.currency;
export const getDefaultCurrencySelector = (state: RootState) => state.initData.defaultCurrency;
export const getInitDataBaseCurrencySelector = (state: RootState) => state.initData.baseCurrency;
export const getInitDataCurrencyListSelector = (state: RootState) => state.initData.currencyList;
export const getCurrencySettingsSelector = (state: RootState) => state.initData.currencySettings;
export const getIsMultiCurrencyEnabledSelector = (state: RootState) => state.initData.multiCurrencyEnabled;
export const getInitDataCashbackSettings = (state: RootState) => state.initData.cashbackSettings;

// Location and phone
export const getInitDataRemoteCountryCodeSelector = (state: RootState) => state.initData.remoteCountryCode;
export const getInitDataCurrentCountryIso = (state: RootState) => state.initData.geo?.iso;
export const getInitDataLastGeoSelector = (state: RootState) => state.initData.lastGeo;
export const getInitDataPhoneIsoExcludeSelector = (state: RootState) => state.initData.phoneIsoExclude;

// Registration and sign-in
export const getInitDataAuthTypesSelector = (state: RootState) => state.initData.authTypes;
export const getInitDataUseSimplifiedRegistrationSelector = (state: RootState) =>
  state.initData.useSimplifiedRegistration;
export const getInitDataOptionalNickForLangRegistrationSelector = (state: RootState) =>
  state.initData.optionalNickForLangRegistration;
export const getInitDataSmsConfirmLength = (state: RootState) => state.initData.smsConfirmLength;
export const getInitDataShowFirstLastNameInRegistrationSelector = (state: RootState) =>
  !state.initData.firstLastNameNotInRegistration;
export const getInitDataShowPhoneInRegistrationSelector = (state: RootState) => state.initData.showPhoneInRegistration;
export const getInitDataRegistrationFreeBetAmountSelector = (state: RootState) =>
  state.initData.registrationFreeBetAmount;
export const getInitDataOccupationListSelector = (state: RootState) => state.initData.occupationList;

// Addresses and the logo
export const getInitDataMediaUrlSelector = (state: RootState) => state.initData.mediaUrl ?? '';
export const getSocketIOConfigSelector = (state: RootState) => state.initData.socketIO;
export const getSportScriptUrlSelector = (state: RootState) => state.initData.sportScriptUrl;
export const getInitDataCurrentJsApi = (state: RootState) => state.initData._jsapi;
export const gitInitDataMainLogoSelector = (state: RootState) => state.initData.mainLogo;
export const getSupportEmailSelector = (state: RootState) => state.initData.supportEmail || settings.supportEmail;
export const getInitDataSentryConfig = (state: RootState) => state.initData.sentryConfig;

// Brand, device and outside services
export const getInitDataProjectNameSelector = (state: RootState) => state.initData.projectName;
export const getInitDataProjectLabelSelector = (state: RootState) => state.initData.projectLabel || 'Velmora';
export const getIsMobileSelector = (state: RootState) => state.initData.isMobile ?? true;
export const getInitDataGtmEventsDataSelector = (state: RootState) => state.initData.gtmEvents;
export const getInitDataFbqEventsDataSelector = (state: RootState) => state.initData.fbqEvents;

// Not used yet

/** @public Not used yet. */
export const baseSelector = (state: RootState) => state.initData;

/** @public Not used yet. */
export const getInitDataSuperMainServiceSelector = (state: RootState) => state.initData.services?.supermain;
/** @public Not used yet. */
export const getInitDataInteractiveMapServiceSelector = (state: RootState) => state.initData.services?.interactive_map;
/** @public Not used yet. */
export const getInitDataAmbassadorsServiceSelector = (state: RootState) => state.initData.services?.ambassadors;
/** @public Not used yet. */
export const getInitDataCategories = (section?: string) =>
  section === EInitDataServices.LIVEDEALERS
    ? getInitDataLiveDealersGameCategoriesSelector
    : getInitDataCasinoGameCategoriesSelector;

/** @public Not used yet. */
export const getInitDataPhoneSettingsSelector = (state: RootState) => state.initData.phoneSettings;
/** @public Not used yet. */
export const getInitDataSmsRecoveryLength = (state: RootState) => state.initData.smsRecoveryLength;
/** @public Not used yet. */
export const getSocialNetworksSelector = ({ initData }: RootState) => initData.socialNetworks?.[String(initData.lang)];
/** @public Not used yet. */
export const getGoogleClientIdSelector = (state: RootState) => state.initData.googleClientId;
/** @public Not used yet. */
export const getSignUpBonusTermsHtml = (state: RootState) => state.initData.signupBonusTermsHtml;

/** @public Not used yet. */
export const getInitDataStaticUrlSelector = (state: RootState) => state.initData.staticUrl;
/** @public Not used yet. */
export const getInitDataPwaUrl = (state: RootState) => state.initData.pwaUrl;
/** @public Not used yet. */
export const getInitDataNativeClientDownloadLinkSelector = (state: RootState) =>
  state.initData.nativeClientDownloadLink;
/** @public Not used yet. */
export const getInitDataShowNativeClientDownloadLinkSelector = (state: RootState) =>
  state.initData.showNativeClientDownloadLink;
/** @public Not used yet. */
export const getInitDataMenuItemsSelector = (state: RootState) => state.initData.menuItems;
/** @public Not used yet. */
export const getInitDataDesktopMenu = (state: RootState) => state.initData.desktopMenu;
/** @public Not used yet. */
export const getInitDataSealsSelector = (state: RootState) => state.initData.seals;
/** @public Not used yet. */
export const getInitDataSmartSenderUrlSelector = (state: RootState) => state.initData.smartSenderUrl;

/** @public Not used yet. */
export const getInitDataAliasNameSelector = (state: RootState) => state.initData.aliasName;
/** @public Not used yet. */
export const getIsOrvessa = (state: RootState) => Boolean(state.initData.projectName?.includes('orvessa'));
/** @public Not used yet. */
export const getInitDataIsMasterDomainSelector = (state: RootState) => state.initData.isMasterDomain;
/** @public Not used yet. */
export const getInitDataWalletConnectSettingsSelector = (state: RootState) => state.initData.walletConnect;
