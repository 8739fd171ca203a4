/*
 * Lists the languages from init data as radio buttons and switches the app to the one that is
 * pressed. The list and the base URL of the flags come from the store, while the mark is local
 * state, so it can move before the store's language does. A press first moves the mark, then
 * dispatches the change together with a path derived from the current location.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { updateSystemLang } from '@/core/language/actions';
import { useLang } from '@/core/language/hooks';
import { getNextPath } from '@/core/routing/getNextPath';
import { useLocation } from '@/core/routing/Router';
import { ImageLazyLoader } from '@/ui/image';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography, Untranslated } from '@/ui/typography';

export function LangSelectionPage() {
  const dispatch = useDispatch();
  const themed = useStylesTheme(getStylesTheme);
  // Serves only as the initial mark: `useState` ignores later values, so a change of language from
  // elsewhere does not move the mark while the page is mounted.
  const currentLang = useLang();
  // Marks the pressed language at once, since loading its texts takes a moment.
  const [selectedLang, setSelectedLang] = useState(currentLang);
  // Without language settings, the list is empty and the page shows no buttons.
  const languages = useSelector(getInitDataLangSettingsSelector) ?? [];
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const nextPathName = getNextPath(useLocation());

  return (
    <View style={stylesBase.page} accessibilityRole="radiogroup">
      {languages.map(({ slug, label, icon }, index) => (
        <Pressable
          key={slug}
          accessibilityRole="radio"
          aria-checked={slug === selectedLang}
          style={index > 0 && themed.border}
          onPress={() => {
            setSelectedLang(slug);
            dispatch(updateSystemLang({ lang: slug, nextPathName }));
          }}
        >
          {({ pressed }) => (
            <View style={stylesBase.language}>
              <ImageLazyLoader
                src={{ uri: `${mediaUrl}/svg/${icon}` }}
                style={stylesBase.flag}
                isSvg
                svgWidth={24}
                svgHeight={24}
              />
              <Typography
                kind={pressed || slug === selectedLang ? 'brand-color-1-500' : 'primary-1-300'}
                style={stylesBase.label}
              >
                <Untranslated>{label}</Untranslated>
              </Typography>
            </View>
          )}
        </Pressable>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { paddingHorizontal: 24 },
  // Roughly centred, with the flags aligned.
  language: { paddingLeft: '34%', flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 24 },
  label: { flexShrink: 1 },
  flag: { width: 24, height: 24 },
});

/**
 * Drawn above each row except the first, so three languages get two lines between them and none at
 * the edges.
 */
const getStylesTheme = ({ colors }: Theme) => ({
  border: { borderTopWidth: 1, borderTopColor: colors['primary-1-200'] },
});
