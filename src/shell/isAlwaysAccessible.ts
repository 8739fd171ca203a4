import type { MatchedRoute } from './routes/matchRoute';

const contentPages = ['termsandconditions', 'privacypolicy', 'dataprotectionpolicy'];

/**
 * Returns whether players may open the page even while a form or a consent is required. Decides by the screen: the path
 * of a game can contain any of these names.
 */
export function isAlwaysAccessible({ screen, params }: MatchedRoute) {
  if (screen === 'CmsPage') return contentPages.includes(params.pageName ?? '');
  return screen === 'LangSelectionPage' || screen === 'SupportPage';
}
