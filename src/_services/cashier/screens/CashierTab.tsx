/*
 * Shows a narrow cashier with up to three tabs. Two of them display the same web view in different
 * modes, and the third lists pending payouts. The store says whether the cashier is ready and
 * whether one-click payment is available, while the selected tab is local state.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import {
  getCashierIframeInitStatus,
  getCashierIframeUrlSelect,
  getCashierIframeUrlStatus,
  getCashierNoOneClickFoundSelector,
} from '../selectors';
import { CashierWebView } from './page/CashierWebView';
import { PayoutsTab } from './payouts/PayoutsTab';

type TabId = 'ONE_CLICK' | 'DEPOSIT' | 'PENDING_PAYOUTS';

const MAX_WIDTH = 322;

/** The cashier beside a game. */
export function CashierTab() {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const { cash_url } = useSelector(getCashierIframeUrlSelect);
  const isUrlLoaded = useSelector(getCashierIframeUrlStatus) === ERequestStatus.FULFILLED;
  const isReady = useSelector(getCashierIframeInitStatus) === ERequestStatus.FULFILLED;
  // An empty `cash_url` counts only once the request has succeeded, since before that it may just
  // not have arrived yet.
  const hasNoOneClick = useSelector(getCashierNoOneClickFoundSelector) || (isUrlLoaded && !cash_url);
  const [selected, selectTab] = useState<TabId>('ONE_CLICK');
  // `CashierWebView` resets the stored flag when it unmounts, but the tab must stay removed.
  const [isOneClickRemoved, setOneClickRemoved] = useState(false);
  // React allows setting state during render if a condition stops it from repeating.
  // `isOneClickRemoved` does that here; without it, the component would render endlessly. The
  // switch to the deposit tab also happens just once, so later choices are kept.
  if (hasNoOneClick && !isOneClickRemoved) {
    setOneClickRemoved(true);
    selectTab('DEPOSIT');
  }

  const tabs: { id: TabId; title: string; isRemoved?: boolean }[] = [
    { id: 'ONE_CLICK', title: t('1 Click'), isRemoved: isOneClickRemoved },
    { id: 'DEPOSIT', title: t('Deposit') },
    { id: 'PENDING_PAYOUTS', title: t('Pending Payouts') },
  ];
  // The tabs wait for the cashier to be ready, but the web view is rendered at once. Switching
  // between the first two tabs only changes its `mode`, whereas opening the payouts unmounts it.
  return (
    <View style={stylesBase.cashier}>
      {isReady && (
        <View role="tablist" style={stylesBase.tabs}>
          {tabs
            .filter(({ isRemoved }) => !isRemoved)
            .map(({ id, title }) => (
              <Pressable
                key={id}
                role="tab"
                aria-selected={id === selected}
                onPress={() => selectTab(id)}
                style={[stylesBase.tab, id === selected && themed.selected]}
              >
                <Typography strong align="center" kind="secondary-17">
                  {title}
                </Typography>
              </Pressable>
            ))}
        </View>
      )}
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" scrollsChildToFocus={false}>
        {selected === 'PENDING_PAYOUTS' ? (
          <PayoutsTab />
        ) : (
          <CashierWebView mode={selected === 'ONE_CLICK' ? 'one_click' : 'general'} customStyles={stylesBase.view} />
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Widths are capped at `MAX_WIDTH` but shrink with a narrower parent: in a space of 300, the tabs
 * are 300 wide instead of 322.
 */
const stylesBase = StyleSheet.create({
  cashier: { flex: 1, width: '100%', maxWidth: MAX_WIDTH },
  tabs: { flexDirection: 'row', width: MAX_WIDTH, maxWidth: '100%' },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    padding: 4,
  },
  view: { width: MAX_WIDTH, maxWidth: '100%' },
});

const getStylesTheme = ({ colors }: Theme) => ({ selected: { backgroundColor: colors['brand-color-2-500'] } });
