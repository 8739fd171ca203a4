import { useFormContext } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography, Untranslated } from '@/ui/typography';
import { getRegistrationConstructorFormSelector, getRegistrationFieldsValues } from '../../selectors';
import { suggestEmails } from './suggestEmails';

interface EmailSuggestionProps {
  /** Name of the e-mail field. */
  watchInputFieldName: string;
}

/** Suggests corrections for a misspelled e-mail domain. */
export function EmailSuggestion({ watchInputFieldName }: EmailSuggestionProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { potentialEmails, onEmailSuggestionSelected } = useEmailSuggestion(watchInputFieldName);
  if (!potentialEmails.length) return null;
  return (
    <View style={[stylesBase.menu, themed.menu]}>
      {potentialEmails.map((email) => (
        <Pressable
          key={email}
          accessibilityRole="button"
          onPress={() => onEmailSuggestionSelected(email)}
          style={({ pressed }) => [stylesBase.address, pressed && themed.pressed]}
        >
          <Typography kind="primary-1-600" numberOfLines={1}>
            <Untranslated>{email}</Untranslated>
          </Typography>
        </Pressable>
      ))}
    </View>
  );
}

function useEmailSuggestion(name: string) {
  const { setValue, setFocus } = useFormContext();
  // The store keeps the e-mail when the form remounts. `useWatch` would miss it until the next change.
  const email = useSelector(getRegistrationFieldsValues)[name]?.value;
  const domains = useSelector(getRegistrationConstructorFormSelector)?.suggested_email_domains ?? [];
  return {
    potentialEmails: suggestEmails(String(email ?? ''), domains),
    onEmailSuggestionSelected: (address: string) => {
      setValue(name, address, { shouldDirty: true, shouldTouch: true, shouldValidate: true });
      setFocus(name);
    },
  };
}

const stylesBase = StyleSheet.create({
  menu: { marginTop: 4, borderRadius: 4 },
  address: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 4, overflow: 'hidden' },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  menu: { backgroundColor: colors['secondary-5'], ...shadows['shadow-2'] },
  pressed: { backgroundColor: colors['primary-1-100'] },
});
