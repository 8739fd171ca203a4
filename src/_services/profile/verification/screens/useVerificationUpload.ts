import { useSelector } from 'react-redux';
import type { Id } from '@/core/http/readers';
import { verificationCategoryToUrl, verificationTypeToUrl } from '../../menu/verificationUrlMaps';
import type { EVerificationTypes, VerificationDetails, VerificationItem } from '../records';
import { getVerificationData } from '../selectors';

/** Subject of an upload page: an item of the verification menu, or one of its categories. */
export interface Upload extends VerificationDetails {
  type: EVerificationTypes;
  status: string;
  category?: string;
  payment_method?: Id;
  purses?: string[];
}

const findKey = (urls: Record<string, string>, url: string) => Object.keys(urls).find((key) => urls[key] === url);

function findUpload(items: VerificationItem[], typeUrl: string, categoryUrl?: string): Upload | undefined {
  const type = findKey(verificationTypeToUrl, typeUrl);
  const item = items.find((one) => one.type === type);
  if (!item || !categoryUrl) return item;

  // A category that isn't in the map has its own name as URL.
  const name = findKey(verificationCategoryToUrl, categoryUrl) ?? categoryUrl;
  const entry = item.submenu?.find(({ category }) => category === name);
  return entry && { ...entry, type: item.type };
}

export const useVerificationUpload = (typeUrl: string, categoryUrl?: string) =>
  findUpload(useSelector(getVerificationData), typeUrl, categoryUrl);
