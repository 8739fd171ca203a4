import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, ButtonBox, ButtonIcon, type ButtonKind, ButtonText } from '@/ui/button';
import { ErrorIndicator, Loader, Preloader, Spinner } from '@/ui/feedback';
import { GradientBlock } from '@/ui/gradient';
import { HtmlSample } from '@/ui/html/HtmlSample';
import { Icon, type IconName } from '@/ui/icon';
import { drawings } from '@/ui/icon/drawings';
import { ImageLazyLoader } from '@/ui/image';
import { type ColorToken, type GradientToken, useTheme } from '@/ui/theme';
import { Link, type TypeSize, Typography, typeScale } from '@/ui/typography';

const buttonKinds: ButtonKind[] = ['primary1', 'primary2', 'secondary1', 'secondary2', 'link', 'icon-text', 'action'];

const samples = {
  line: 'The quick brown fox',
  card: 'Card title 250%',
  banner: 'Banner title 250%',
  start: 'A paragraph with ',
  strong: 'strong words',
  and: ', and ',
  link: 'a link',
  end: ' that flow on in its size, over as many lines as it needs.',
  gifts: 'Gifts',
  promotions: 'My Promotions',
};

/** The kit's own picture book: every element in every variant. No screen of the players' app leads here. */
export function Gallery() {
  const theme = useTheme();
  return (
    <ScrollView style={{ backgroundColor: theme.colors['secondary-4'] }} contentContainerStyle={stylesBase.page}>
      <Section title="Type">
        {(Object.keys(typeScale) as TypeSize[]).map((size) => (
          <Typography key={size} size={size} numberOfLines={1}>
            {samples.line}
          </Typography>
        ))}
        <Typography size="2xl" promo="card" kind="secondary-13" transforms="uppercase">
          {samples.card}
        </Typography>
        <Typography size="2xl" promo="banner" kind="secondary-17">
          {samples.banner}
        </Typography>
        <Typography>
          {samples.start}
          <Typography strong kind="brand-color-1-500">
            {samples.strong}
          </Typography>
          {samples.and}
          <Link to="/casino">{samples.link}</Link>
          {samples.end}
        </Typography>
      </Section>

      <Section title="Buttons">
        {buttonKinds.map((kind) => (
          <View key={kind} style={stylesBase.row}>
            <Button kind={kind} size="s" text={kind} />
            <Button kind={kind} size="s" text="Active" active />
            <Button kind={kind} size="s" text="Disabled" disabled />
          </View>
        ))}
        <Button kind="primary1" size="l" text="Deposit now" />
        <Button kind="primary2" text="Claim your bonus and read all that there is to know about its conditions" />
        <View style={stylesBase.row}>
          <Button kind="action" active>
            <ButtonIcon name="promo" />
            <ButtonText>{samples.gifts}</ButtonText>
          </Button>
          <Button kind="action">
            <ButtonIcon name="my-promotions" />
            <ButtonText>{samples.promotions}</ButtonText>
          </Button>
          <ButtonBox accessibilityLabel="close">
            <Icon name="close" color="primary-1-300" size={20} />
          </ButtonBox>
        </View>
      </Section>

      <Section title="Icons">
        <View style={stylesBase.row}>
          {(Object.keys(drawings) as IconName[]).sort().map((name) => (
            <View key={name} style={stylesBase.icon}>
              <Icon name={name} size={32} />
              <Typography size="xxs" kind="primary-1-300" align="center">
                {name}
              </Typography>
            </View>
          ))}
        </View>
      </Section>

      <Section title="Colours">
        <View style={stylesBase.row}>
          {(Object.keys(theme.colors) as ColorToken[]).map((token) => (
            <View key={token} style={[stylesBase.color, { backgroundColor: theme.colors[token] }]} />
          ))}
        </View>
      </Section>

      <Section title="Gradients">
        <View style={stylesBase.row}>
          {(Object.keys(theme.gradients) as GradientToken[]).map((token) => (
            <View key={token} style={{ backgroundColor: theme.colors['primary-1-100'] }}>
              <GradientBlock kind={token} style={stylesBase.gradient}>
                <Typography size="xxs">{token}</Typography>
              </GradientBlock>
            </View>
          ))}
        </View>
      </Section>

      <Section title="Waiting">
        <View style={stylesBase.area}>
          <Spinner />
        </View>
        <View style={stylesBase.area}>
          <Spinner size="m" />
        </View>
        <Preloader />
        <Loader theme={theme} />
      </Section>

      <Section title="Pictures">
        <View style={stylesBase.row}>
          <ImageLazyLoader src={{ uri: theme.logo.LogoShort }} />
          <ImageLazyLoader src={{ uri: '/there-is-none.png' }} style={stylesBase.area} fullSize />
        </View>
      </Section>

      <Section title="Texts of the server">
        <HtmlSample />
      </Section>

      <Section title="Failure">
        <ErrorIndicator />
      </Section>
    </ScrollView>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={stylesBase.section}>
      <Typography size="xl" strong kind="secondary-13">
        {title}
      </Typography>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { padding: 16, gap: 32 },
  section: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  icon: { width: 64, minHeight: 64, alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
  color: { width: 32, height: 32, borderRadius: 6 },
  gradient: { width: 80, height: 56, padding: 6 },
  area: { height: 100, width: '100%' },
});
