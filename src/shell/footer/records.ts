/*
 * Describes the footer's data with readers and derives the types from them, so that parsing and
 * types cannot drift apart. `FooterAPI` passes the data of a response through `footerRecord`, and
 * the result goes into the footer's state.
 */
import { flag, list, optional, type Read, record, text } from '@/core/http/readers';

const footerItem = record({ link: text(''), link_text: text('') });

const partnerIcon = record({
  icon: text(''),
  url: optional(text()),
  is_license: optional(flag()),
  license_type: optional(text()),
});
export type FooterPartnerIcon = Read<typeof partnerIcon>;

/**
 * Each field is optional, so code that reads a list from the state needs a fallback such as `??
 * []`.
 */
export const footerRecord = record({
  /** Path fragments. Paths that contain one show only the legal notice. */
  disable_footer: optional(list(text())),
  footer_items: optional(list(footerItem)),
  legal_info_html: optional(text()),
  partners_icons: optional(list(partnerIcon)),
  payment_icons: optional(list(record({ operator: text(''), payment_icon: optional(text()) }))),
  provider_icons: optional(list(record({ operator: text(''), footer_icon: optional(text()) }))),
  social_network_icons: optional(list(record({ icon: text(''), url: text('') }))),
});
export type FooterRecord = Read<typeof footerRecord>;
