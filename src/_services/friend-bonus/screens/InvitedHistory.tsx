import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Amount } from '@/_services/user/amount';
import { parseServerDate } from '@/core/date/serverDate';
import { Pager, usePager } from '@/ui/pager';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography, Untranslated } from '@/ui/typography';
import { useFriendBonusTranslationMessages } from '../messages';
import type { Referee } from '../records';
import { getFriendBonusRefereesSelector } from '../selectors';
import { InvitedPlaceholder } from './InvitedPlaceholder';

const PAGE_SIZE = 9;

/** Table of the invited friends and the bonus for each. */
export function InvitedHistory() {
  const texts = useFriendBonusTranslationMessages();
  const referees = useSelector(getFriendBonusRefereesSelector);
  const { currentPage, handlePageChange } = usePager();
  return (
    <View>
      <Typography role="heading" kind="primary-1-600" style={stylesBase.title}>
        {texts.friendInviteHistory}:
      </Typography>
      {referees.length === 0 ? (
        <InvitedPlaceholder />
      ) : (
        <>
          <TableComponent>
            <TableRow is="header">
              {[texts.player, texts.date, texts.bonus].map((title) => (
                <TableCell key={title} style={stylesBase.cell}>
                  <Typography strong align="center" kind="primary-1-400">
                    {title}:
                  </Typography>
                </TableCell>
              ))}
            </TableRow>
            {referees.slice((currentPage - 1) * PAGE_SIZE, currentPage * PAGE_SIZE).map((referee, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two friends may have the same name and date
              <InvitedFriend key={index} {...referee} />
            ))}
          </TableComponent>
          <Pager
            numeric
            pageCount={Math.ceil(referees.length / PAGE_SIZE)}
            activePage={currentPage}
            onChange={handlePageChange}
            style={stylesBase.pager}
          />
        </>
      )}
    </View>
  );
}

function InvitedFriend({ nick, date, total }: Referee) {
  const themed = useStylesTheme(getStylesTheme);
  const inviteDate = parseServerDate(date).local();
  return (
    <TableRow style={themed.row}>
      <TableCell style={stylesBase.cell}>
        <Typography strong align="center" kind="primary-1-400">
          <Untranslated>{nick}</Untranslated>
        </Typography>
      </TableCell>
      <TableCell style={stylesBase.cell}>
        <Typography align="center" kind="primary-1-400">
          {/* On the 12-hour clock, without am or pm: 14:05 is shown as 02:05. */}
          {inviteDate.isValid() ? inviteDate.format('DD.MM.YYYY hh:mm') : date}
        </Typography>
      </TableCell>
      <TableCell style={stylesBase.cell}>
        <Typography strong align="center" kind={total > 0 ? 'success-500' : 'primary-1-400'}>
          {total > 0 && '+'}
          <Amount value={total} canWrap />
        </Typography>
      </TableCell>
    </TableRow>
  );
}

const stylesBase = StyleSheet.create({
  title: { marginBottom: 16 },
  cell: { flex: 1, alignItems: 'center', paddingVertical: 16, paddingHorizontal: 4 },
  pager: { alignSelf: 'center', marginVertical: 16 },
});

const getStylesTheme = ({ colors }: Theme) => ({ row: { borderTopWidth: 1, borderColor: colors['primary-1-200'] } });
