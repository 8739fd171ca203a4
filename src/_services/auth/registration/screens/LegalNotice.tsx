import { Link, Typography } from '@/ui/typography';

/** Legal text, which is in English in all languages. */
const texts = {
  before: 'By clicking the finish button I confirm that I have read and agree to site ',
  terms: 'Terms and Conditions',
  between: ', ',
  policy: 'Privacy Policy',
  after:
    ', that I am of legal age and agree to receive promotional offers and updates via my registered contact details.',
};

/** Terms that the visitor accepts by registering. */
export function LegalNotice() {
  return (
    <Typography size="sm" kind="primary-1-200">
      {texts.before}
      <Link to="/termsandconditions" underline={false}>
        {texts.terms}
      </Link>
      {texts.between}
      <Link to="/privacypolicy" underline={false}>
        {texts.policy}
      </Link>
      {texts.after}
    </Typography>
  );
}
