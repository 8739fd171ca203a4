/*
 * Puts a translated heading above the bank form, which renders nothing without a player, so the
 * heading can then stand alone.
 */
import { PageHeading } from '../../screens/PageHeading';
import { useFillRequiredFieldsTrustlyTranslationMessages } from '../messages';
import { FillRequiredFieldsTrustly } from './FillRequiredFieldsTrustly';

export function FillRequiredFieldsTrustlyPage() {
  const { heading } = useFillRequiredFieldsTrustlyTranslationMessages();
  return (
    <>
      <PageHeading>{heading}</PageHeading>
      <FillRequiredFieldsTrustly />
    </>
  );
}
