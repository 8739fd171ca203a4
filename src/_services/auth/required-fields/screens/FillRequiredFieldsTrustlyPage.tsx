import { useFillRequiredFieldsTrustlyTranslationMessages } from '../messages';
import { FillRequiredFieldsTrustly } from './FillRequiredFieldsTrustly';
import { PageHeading } from './PageHeading';

export function FillRequiredFieldsTrustlyPage() {
  const { heading } = useFillRequiredFieldsTrustlyTranslationMessages();
  return (
    <>
      <PageHeading>{heading}</PageHeading>
      <FillRequiredFieldsTrustly />
    </>
  );
}
