/*
 * Shows the player's past sign-ins with their date, browser and location, and a pager below. The
 * hook supplies the stored rows, the page number to highlight and the state of the request. Rows
 * stay visible while another page loads, with a spinner under them, and each is drawn by
 * `SignInRow`, which picks a device icon from the platform.
 */
import { StyleSheet, View } from 'react-native';
import { formatServerDate } from '@/core/date/serverDate';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { AsyncContent, Spinner } from '@/ui/feedback';
import { Icon, type IconName } from '@/ui/icon';
import { Pager } from '@/ui/pager';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { useSecurityPageTranslationMessages } from '../../profileTranslationMessages';
import type { AuthHistoryItem } from '../records';
import { useAythorizationHistory } from './useAythorizationHistory';

/** Table of past sign-ins. */
export function AuthorizationHistory() {
  const texts = useSecurityPageTranslationMessages();
  // `request` collects what the hook passes on from `useFetch`, including the status.
  // `history.items` is null until a page has loaded, so an empty history, which is a list, doesn't
  // count as blank.
  const { history, page, handlePageChange, ...request } = useAythorizationHistory();
  return (
    <View style={stylesBase.block}>
      <Typography role="heading" size="lg">
        {texts.authorizationHistory}
      </Typography>
      <TableComponent>
        <TableRow is="header">
          {[texts.date, texts.browser, texts.location].map((title) => (
            <TableCell key={title} style={stylesBase.cell}>
              <Typography size="sm" strong>
                {title}:
              </Typography>
            </TableCell>
          ))}
        </TableRow>
        <AsyncContent {...request} isBlank={!history.items}>
          {history.items?.map((item) => (
            <SignInRow key={item._id} {...item} />
          ))}
          {/* Shown below the old rows while another page loads. */}
          {request.status === ERequestStatus.PENDING && <Spinner size="m" />}
        </AsyncContent>
      </TableComponent>
      <Pager numeric pageCount={history.pageCount} activePage={page} onChange={handlePageChange} />
    </View>
  );
}

/**
 * Puts the date and time on separate lines by replacing the first comma and space with a line
 * break. Country and address are split in the same way; without a country, the address stands
 * alone, with no stray slash.
 */
function SignInRow({ date, platform, browser, country, ip }: AuthHistoryItem) {
  return (
    <TableRow style={stylesBase.row}>
      <TableCell style={stylesBase.cell}>
        <Typography size="sm">{formatServerDate(date).replace(', ', '\n')}</Typography>
      </TableCell>
      <TableCell style={[stylesBase.cell, stylesBase.browser]}>
        <DeviceIcon platform={platform} />
        <Typography size="sm" style={stylesBase.text}>
          {browser}
        </Typography>
      </TableCell>
      <TableCell style={stylesBase.cell}>
        <Typography size="sm">{country ? `${country} / \n${ip}` : ip}</Typography>
      </TableCell>
    </TableRow>
  );
}

/**
 * Keys have to be in lower case, because the platform is converted before the lookup.
 */
const devices: Record<string, IconName> = {
  tablet: 'device-mobile',
  android_webview_app: 'device-mobile',
  android_react_app: 'device-mobile',
  ios_native_app: 'device-mobile',
  download_client: 'device-desktop',
};

/**
 * Draws nothing for a platform that isn't listed, so the browser's name then starts at the cell's
 * edge.
 */
function DeviceIcon({ platform }: Pick<AuthHistoryItem, 'platform'>) {
  // For example, "Tablet" is looked up as "tablet" and gives the mobile icon.
  const name = devices[platform.toLowerCase()];
  return name ? <Icon name={name} size={16} /> : null;
}

/**
 * The header and the rows share `cell`, which keeps the columns aligned. `flexShrink` lets a long
 * browser name wrap beside the icon instead of running out of its cell.
 */
const stylesBase = StyleSheet.create({
  block: { gap: 12 },
  row: { minHeight: 48, paddingVertical: 4 },
  cell: { flex: 1, paddingRight: 8 },
  browser: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
