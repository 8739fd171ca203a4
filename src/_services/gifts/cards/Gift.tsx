import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Amount } from '@/_services/user/amount';
import { ButtonBox } from '@/ui/button';
import { ServerHtml } from '@/ui/html';
import { IconBox } from '@/ui/icon-box';
import { List, ListItem, ListItemText } from '@/ui/list';
import { ProgressBar } from '@/ui/progress';
import { isButtonDisabled } from '../activation';
import { useTranslatedProps } from '../hooks';
import { useGiftMessages } from '../messages';
import type { Gift as GiftRecord } from '../types';
import { GiftButton } from './GiftButton';
import { GiftPromo, GiftPromoDescription, GiftPromoTitle } from './GiftPromo';
import { DefaultGiftPicture } from './GiftPromoMedia';
import { useGiftLabel, useGiftTitle } from './useGiftTitle';
import { useOnClickInformation } from './useOnClickInformation';

interface GiftProps {
  gift: GiftRecord;
}

/** Tile of a gift. Screens adapt it by `GiftSettingsContext`. */
export function Gift({ gift, style }: GiftProps & { style?: StyleProp<ViewStyle> }) {
  const { more } = useGiftMessages();
  const getLabel = useGiftLabel(gift);
  const onInformation = useOnClickInformation(gift);
  const titleId = useId();
  return (
    <View style={style}>
      <GiftPromo
        // Gets the focus when the tile's button is replaced, such as after the activation.
        role="group"
        tabIndex={-1}
        aria-labelledby={titleId}
        style={stylesBase.tile}
        info={
          onInformation && (
            <ButtonBox accessibilityLabel={getLabel(more)} hitSlop={14} onPress={onInformation}>
              <IconBox icon="information" kind="info" size="xs" radial />
            </ButtonBox>
          )
        }
      >
        <DefaultGiftPicture isTile gift={gift} isDisabled={isButtonDisabled(gift)} />
        <GiftPromoTitle id={titleId} style={stylesBase.titleBox}>
          <GiftTitle gift={gift} />
        </GiftPromoTitle>
        <GiftPromoDescription>
          <GiftShortProps gift={gift} />
          <GiftActivateConditions gift={gift} />
        </GiftPromoDescription>
        <GiftButton gift={gift} />
      </GiftPromo>
    </View>
  );
}

export function GiftTitle({ gift }: GiftProps) {
  const title = useGiftTitle(gift);
  return (
    <ServerHtml html={title} numberOfLines={2} align="center" strong kind="secondary-17" style={stylesBase.title} />
  );
}

export function GiftShortProps({ gift }: GiftProps) {
  const lines = useTranslatedProps(gift.short_description.props);
  return (
    <List align="center">
      {lines.map(({ key, label, value }) => (
        <ListItemText key={key} firstElement={label} secondElement={value} style={stylesBase.line} />
      ))}
    </List>
  );
}

export function GiftActivateConditions({ gift }: GiftProps) {
  const { Wagered } = useGiftMessages();
  const getLabel = useGiftLabel(gift);
  const conditions = Object.entries(gift.activate_condition);
  if (!conditions.length) return null;
  const format = (value: number) => <Amount value={value} />;
  return (
    <List style={stylesBase.conditions}>
      {conditions.map(([name, { start_value, end_value, current_value }]) => (
        <ListItem key={name} style={stylesBase.conditions} wrapperStyles={stylesBase.conditions}>
          <ProgressBar
            label={getLabel(Wagered)}
            mode="mini"
            size="full"
            withTitles
            min={start_value}
            max={end_value}
            current={current_value}
            renderMinValue={format}
            renderMaxValue={format}
            renderCurrentValue={format}
          />
        </ListItem>
      ))}
    </List>
  );
}

const stylesBase = StyleSheet.create({
  tile: { flexGrow: 1 },
  titleBox: { minHeight: 40, justifyContent: 'center' },
  title: { width: 120 },
  line: { justifyContent: 'center' },
  conditions: { width: '100%' },
});
