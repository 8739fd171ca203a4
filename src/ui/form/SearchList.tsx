import { Fragment } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

interface SearchListProps {
  groups: { name: string; texts: string[] }[];
  onPick: (option: string) => void;
}

/** The options that match a search, in groups with a title. */
export function SearchList({ groups, onPick }: SearchListProps) {
  const { colors } = useTheme();
  if (!groups.length) return null;
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={[stylesBase.list, { borderColor: colors['primary-1-200'] }]}
    >
      {groups.map(({ name, texts }) => (
        <Fragment key={name}>
          <Typography strong kind="primary-1-600" style={stylesBase.line}>
            {formatGroupName(name)}
          </Typography>
          {texts.map((text) => (
            <Pressable
              key={text}
              accessibilityRole="button"
              onPress={() => onPick(text)}
              style={({ pressed }) => [
                stylesBase.line,
                stylesBase.option,
                pressed && { backgroundColor: colors['secondary-5'] },
              ]}
            >
              <Typography kind="primary-1-600">{text}</Typography>
            </Pressable>
          ))}
        </Fragment>
      ))}
    </ScrollView>
  );
}

const formatGroupName = (group: string) => `--- ${group} ---`;

const stylesBase = StyleSheet.create({
  list: { maxHeight: 200, marginTop: 4, borderWidth: 1, borderRadius: 4 },
  line: { paddingHorizontal: 14, paddingVertical: 8 },
  option: { minHeight: 44, justifyContent: 'center' },
});
