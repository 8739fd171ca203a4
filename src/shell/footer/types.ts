import { ERequestStatus } from '@/core/redux/requestStatus';

export interface FooterItem {
  link: string;
  link_text: string;
}

export interface FooterPartnerIcon {
  icon: string;
  url?: string;
  is_license?: boolean;
  license_type?: string;
}

export interface FooterPaymentIcon {
  operator: string;
  payment_icon?: string;
}

export interface FooterProviderIcon {
  operator: string;
  footer_icon?: string;
}

export interface FooterSocialIcon {
  icon: string;
  url: string;
}

/** The server's answer; it may leave any of the fields out. */
export interface FooterRecord {
  /** Path fragments: a path that contains one of them shows the legal notice only. */
  disable_footer?: string[];
  footer_items?: FooterItem[];
  legal_info_html?: string;
  partners_icons?: FooterPartnerIcon[];
  payment_icons?: FooterPaymentIcon[];
  provider_icons?: FooterProviderIcon[];
  social_network_icons?: FooterSocialIcon[];
}

export interface FooterState extends FooterRecord {
  status: ERequestStatus;
}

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
