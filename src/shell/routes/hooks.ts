import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { getUserId } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import {
  getInitDataAllLanguagesSelector,
  getInitDataFeatureFlagsSelector,
  getInitDataMainSectionSelector,
  getInitDataServicesSelector,
} from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { history } from '@/core/routing/history';
import { checkAndSetLocation } from '@/core/routing/lastLocation';
import { ESessionStorageKeys } from '@/core/storage/keys';
import { sessionStorageManager } from '@/core/storage/sessionStorageManager';
import { setCrashReportUser } from '@/platform/crashReports';
import { usePageTitle } from '@/platform/pageTitle';
import { type MatchedRoute, matchRoute, type RouteConditions } from './matchRoute';

export function useRouteConditions() {
  const lang = useLang() ?? '';
  const languages = useSelector(getInitDataAllLanguagesSelector) ?? [lang];
  const services = useSelector(getInitDataServicesSelector) ?? {};
  const mainSection = useSelector(getInitDataMainSectionSelector);
  const flags = useSelector(getInitDataFeatureFlagsSelector);
  const userId = useSelector(getUserId);

  const conditions: RouteConditions = { languages, lang, services, mainSection, isLogged: Boolean(userId) };
  // Other details of the services, such as their categories, may change without a remount.
  const serviceUrls = Object.entries(services).map(([name, service]) => [name, Boolean(service), service?.url]);
  return { conditions, remountKey: JSON.stringify([languages, lang, serviceUrls, mainSection, flags, userId]) };
}

/**
 * Returns a function that matches the current path, for checks in effects: another check may have redirected since the
 * render.
 */
export function useGetCurrentRoute() {
  const { conditions } = useRouteConditions();
  return () => matchRoute(history.location.pathname, conditions);
}

/** Sets the page title, except for screens that set their own. */
export function useRouteTitle({ section, screen, params }: MatchedRoute) {
  const { t } = useTranslation();
  const { casino, livedealers } = useSelector(getInitDataServicesSelector) ?? {};
  const withCategory = (title: string, service?: RouteConditions['services'][EInitDataServices]) => {
    const category = service?.categories?.find(({ slug }) => slug === params.filter);
    return category ? `${title}: ${category.title}` : title;
  };
  const screenTitles: Partial<Record<MatchedRoute['screen'], string>> = {
    FiltersPage: withCategory(t('Casino'), casino),
    LiveDealersFiltersPage: withCategory(t('Live Dealers'), livedealers),
    GameSearch: t('Search'),
    LangSelectionPage: t('Language'),
    RegistrationPage: t('Sign up'),
    EmailConfirmationPage: t('Email confirmation'),
    SourceOfWealth: t('Source of Wealth Declaration'),
    SupportPage: t('Support'),
    Page404: t('OOOPS! Page not found or does not exist'),
  };
  const sectionTitles: Partial<Record<EInitDataServices, string>> = {
    [EInitDataServices.SPORT]: t('Sports'),
    [EInitDataServices.CASINO]: t('Casino'),
    [EInitDataServices.LIVEDEALERS]: t('Live Dealers'),
    [EInitDataServices.FINANCE]: t('Trading'),
  };
  usePageTitle(section ? sectionTitles[section.name] : screenTitles[screen]);
}

/** Stores the last entered section, which the app opens again after a change of language. */
export function useRememberSection({ keepsSection, section }: MatchedRoute) {
  const { name, url } = section ?? {};
  useEffect(() => {
    if (keepsSection) return;
    if (name) {
      sessionStorageManager.setValue(ESessionStorageKeys.LAST_ENTERED_SECTION, JSON.stringify({ section: name, url }));
    } else {
      sessionStorageManager.clearValue(ESessionStorageKeys.LAST_ENTERED_SECTION);
    }
  }, [keepsSection, name, url]);
}

/** `setLocation` stores a visited page, so that the app can return to it. */
export function useCheckAndSetLocation() {
  const services = useSelector(getInitDataServicesSelector);
  const languages = useSelector(getInitDataAllLanguagesSelector);
  return {
    setLocation: ({ pathname, state, index }: { pathname: string; state?: unknown; index?: number }) =>
      checkAndSetLocation(pathname, services, languages, state, index),
  };
}

export function useRememberPage() {
  const { setLocation } = useCheckAndSetLocation();
  const storeLocation = useEffectEvent(setLocation);

  useEffect(() => {
    // After a reload in a browser there are pages before the first one.
    for (const [index, { path, state }] of history.getPages().slice(0, -1).entries()) {
      storeLocation({ pathname: path, state, index });
    }
    return history.listen(({ location: { pathname, search, state } }) =>
      storeLocation({ pathname: pathname + search, state }),
    );
  }, []);
}

/**
 * "Back" skips pages that would lead the player on, usually to the page that they are leaving: the sign-in and similar
 * ones, and the form for missing details once it is filled in.
 */
export function useSkipVisitorPages(conditions: RouteConditions, isFieldMissing: boolean) {
  const isSkipped = (pathname: string) => {
    const { screen, isForVisitors } = matchRoute(pathname, conditions);
    // The step for the SMS code returns to the form, to correct the phone number.
    const isOnForm = matchRoute(history.location.pathname, conditions).screen === 'FillRequiredFieldsPage';
    const isFilledForm = screen === 'FillRequiredFieldsPage' && !isFieldMissing && !isOnForm;
    return conditions.isLogged && (isFilledForm || Boolean(isForVisitors));
  };
  useEffect(() => history.skipOnBack(isSkipped));
}

export function useCrashReportScope() {
  const flags = useSelector(getInitDataFeatureFlagsSelector);
  const userId = useSelector(getUserId);
  useEffect(() => {
    setCrashReportUser({ _id: userId || 'unlogged', ff: flags });
  }, [flags, userId]);
}
