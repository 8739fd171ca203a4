import { useSelector } from 'react-redux';
import { isFieldEmpty, isFillable, isKeyEmpty } from '@/_services/auth/required-fields/missingFields';
import { useUser } from '@/_services/user/hooks';
import { getRequiredUserFields } from '@/_services/user/selectors';
import { getNextPath } from '@/core/routing/getNextPath';
import { go, history } from '@/core/routing/history';
import { useEffectOn } from '@/core/useEffectOn';
import { isAlwaysAccessible } from './isAlwaysAccessible';
import { useGetCurrentRoute } from './routes/hooks';

export function useIsFieldMissing() {
  const user = useUser();
  const { requiredFields, fillRequiredFields } = useSelector(getRequiredUserFields);
  if (!user) return false;

  // Fields that every account needs.
  const lacksRequiredField = requiredFields.filter(isFillable).some((name: string) => isFieldEmpty(user, name));
  // Fields that the server asks this player for. The player's record never contains the password.
  const lacksRecordKey = fillRequiredFields
    .filter(isFillable)
    .some((key: string) => key !== 'password' && isKeyEmpty(user, key));
  return lacksRequiredField || lacksRecordKey;
}

export function useRedirectToMissingField(trigger: unknown) {
  const isFieldMissing = useIsFieldMissing();
  const getCurrentRoute = useGetCurrentRoute();

  const openForm = () => {
    const route = getCurrentRoute();
    // The sign-in page opens the next page itself, which then leads to the form.
    const mayStay = ['FillRequiredFieldsPage', 'LoginPage'].includes(route.screen) || isAlwaysAccessible(route);
    if (isFieldMissing && !mayStay) {
      const { pathname, search } = history.location;
      // After a sign-in, the form leads on to the page that the player wanted.
      go('/fill-required-fields', { state: { nextPathName: getNextPath() ?? pathname + search } });
    }
  };
  useEffectOn(openForm, isFieldMissing, trigger);
}
