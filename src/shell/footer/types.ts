/*
 * Adds the request's status to the fields of a loaded footer, and defines the state before the
 * first load.
 */
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { FooterRecord } from './records';

export interface FooterState extends FooterRecord {
  status: ERequestStatus;
}

/**
 * The reducer takes the fields to keep on a change of currency or language from these keys, so a
 * new field has to be listed here to be kept.
 */
export const footerState: FooterState = {
  disable_footer: [],
  footer_items: [],
  legal_info_html: '',
  partners_icons: [],
  payment_icons: [],
  provider_icons: [],
  social_network_icons: [],
  status: ERequestStatus.INIT,
};
