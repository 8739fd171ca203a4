/*
 * Routes the verification section and decides what each of its pages shows. `Verification` waits
 * for the menu in the store, then lets `Area` choose a page by path. `VerificationUpload` looks up
 * the entry for the type and category in the URL and shows a form, a plain status or the upload
 * page with instructions and history. If there is no such entry, `MissingUpload` asks for a newer
 * menu before it gives up.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTranslated, useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Area, type AreaPage } from '@/core/routing/Area';
import { useRouteParams } from '@/core/routing/params';
import { Redirect } from '@/core/routing/Redirect';
import { AsyncContent, LoadingFailed, Spinner } from '@/ui/feedback';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { ICON_COLORS_BY_NAME, useIconMeaning } from '../../menu/AccountMenuSub';
import { getIconFromStatus } from '../../menu/verificationUrlMaps';
import { getVerification, refetchVerification } from '../actions';
import { EVerificationTypes } from '../records';
import { getVerificationData, getVerificationStatus } from '../selectors';
import { DocumentHistory } from './documents/DocumentHistory';
import { DocumentUpload } from './documents/DocumentUpload';
import { categoryToText, TypeInstructions } from './Instructions';
import { VerificationPhone } from './phone/VerificationPhone';
import { useVerificationUpload } from './useVerificationUpload';
import { VerificationSourceOfWealth } from './wealth/VerificationSourceOfWealth';

const pages: AreaPage[] = [
  { path: '/phone/*', page: () => <VerificationPhone extended /> },
  // Always the form, whereas `VerificationUpload` may ask for documents instead.
  { path: '/documents/source-of-wealth/*', page: VerificationSourceOfWealth },
  { path: '/:type/:category/*', page: VerificationUpload },
  { path: '/:type', page: VerificationUpload },
];

export function Verification() {
  const dispatch = useDispatch();
  const status = useSelector(getVerificationStatus);
  const hasMenu = useSelector(getVerificationData).length > 0;
  // A failed request replaces the pages only if there is no menu at all. With a menu from an
  // earlier load, the player can go on.
  if (status === ERequestStatus.REJECTED && !hasMenu) {
    return <LoadingFailed retry={() => dispatch(getVerification())} />;
  }
  // While the status is `PENDING`, `Area` is unmounted, so the pages lose their local state.
  const isWaiting = status === ERequestStatus.PENDING;
  // The loaded menu appears above this view. A new key avoids a layout shift in browsers.
  return (
    <View key={isWaiting ? 'waiting' : 'pages'} style={stylesBase.page}>
      {isWaiting ? <Spinner /> : <Area pages={pages} />}
    </View>
  );
}

function VerificationUpload() {
  const { type: typeUrl = '', category: categoryUrl } = useRouteParams();
  const dispatch = useDispatch();
  const status = useSelector(getVerificationStatus);
  const upload = useVerificationUpload(typeUrl, categoryUrl);
  // Hooks must run on every render, so this one comes before the early return and copes with a
  // missing entry.
  const categoryText = useTranslated(() => upload?.category && categoryToText(upload.category));
  if (!upload) {
    const retry = () => dispatch(getVerification());
    return <AsyncContent isBlank status={status} retry={retry} empty={<MissingUpload />} />;
  }

  const { type, category, purses } = upload;
  // The category, if there is one, stands for the type from here on. For type `DOCUMENT` with
  // category `PASSPORT_DOC`, the upload and the history both get `PASSPORT_DOC`, while
  // `TypeInstructions` is used only without a category.
  const name = category ?? type;
  // The declaration of wealth is a form, unless the server asks for documents.
  if (name === EVerificationTypes.WEALTH_DECLARATION && !upload.document_type?.length) {
    return <VerificationSourceOfWealth />;
  }
  // The identity can be verified without documents.
  if (name === EVerificationTypes.IDENTIFICATION && !upload.document_type?.length) {
    return <VerificationStatus status={upload.status} />;
  }
  return (
    // The key discards the files that were selected for another type or category.
    <View key={name} style={stylesBase.upload}>
      {category ? <Typography>{categoryText ?? category}</Typography> : <TypeInstructions type={type} />}
      {type === EVerificationTypes.PAYMENT && purses?.length ? <PaymentMethods purses={purses} /> : null}
      <DocumentUpload
        type={name}
        documentType={upload.document_type ?? []}
        paymentGroup={upload.payment_method}
        images={upload.images}
      />
      <DocumentHistory type={name} history={upload.history ?? []} />
    </View>
  );
}

function VerificationStatus({ status }: { status: string }) {
  const { t } = useTranslation();
  // A status without an icon of its own gets `checkmark-verify`, and an icon without a meaning
  // gets the text for unconfirmed.
  const icon = getIconFromStatus(status) ?? 'checkmark-verify';
  return (
    <View style={stylesBase.status}>
      <Icon name={icon} size={30} color={ICON_COLORS_BY_NAME[icon]} />
      <Typography style={stylesBase.statusText}>{useIconMeaning(icon) ?? t('unconfirmed')}</Typography>
    </View>
  );
}

/** Refetches the verification menu, which may be outdated, before it opens the 404 page. */
function MissingUpload() {
  const dispatch = useDispatch();
  const menu = useSelector(getVerificationData);
  // The state keeps the menu of the first render, and the comparison below is by reference. The
  // redirect therefore happens as soon as the store holds another array, even one with equal
  // content. If the parent finds the entry in the new menu, it renders the upload page instead and
  // this component goes away.
  const [oldMenu] = useState(menu);
  useEffect(() => void dispatch(refetchVerification()), [dispatch]);
  return menu === oldMenu ? <Spinner /> : <Redirect to="/page404" />;
}

/**
 * Each purse is its own key, so the list must not contain the same one twice.
 */
function PaymentMethods({ purses }: { purses: string[] }) {
  const { t } = useTranslation();
  return (
    <View>
      <Typography role="heading" strong>
        {t('Please verify your payment methods listed below')}:
      </Typography>
      {purses.map((purse) => (
        <Typography key={purse}>{purse}</Typography>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { paddingVertical: 16, minHeight: 148 },
  upload: { gap: 24 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  statusText: { textTransform: 'capitalize' },
});
