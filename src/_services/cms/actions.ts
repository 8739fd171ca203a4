/*
 * Defines the actions through which a CMS page is requested, stored and cleared. getCmsPage starts
 * the saga, which answers with either setCmsPage or setCmsPageError, while the progress of the
 * request is reported separately through setCmsPageRequestStatus.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { CmsPageRecord } from './types';

/**
 * The reducer and the saga recognize actions by these strings, so each has to be unique in the
 * whole store.
 */
export enum ECmsPageActionTypes {
  GET_CMS_PAGE = '@cmsPage/GET_CMS_PAGE',
  SET_CMS_PAGE = '@cmsPage/SET_CMS_PAGE',
  SET_CMS_PAGE_ERROR = '@cmsPage/SET_CMS_PAGE_ERROR',
  SET_CMS_PAGE_REQUEST_STATUS = '@cmsPage/SET_CMS_PAGE_REQUEST_STATUS',
  REMOVE_CMS_PAGE = '@cmsPage/REMOVE_CMS_PAGE',
}

export const getCmsPage = defineAction(
  ECmsPageActionTypes.GET_CMS_PAGE,
  (params: { lang: string; pageName: string }) => ({ params }),
);

export const setCmsPage = defineAction(ECmsPageActionTypes.SET_CMS_PAGE, (cmsPage: CmsPageRecord) => ({ cmsPage }));

/** Dispatched if the page doesn't exist. */
export const setCmsPageError = defineAction(ECmsPageActionTypes.SET_CMS_PAGE_ERROR, (cmsPage: { errors: unknown }) => ({
  cmsPage,
}));

export const setCmsPageRequestStatus = defineAction(
  ECmsPageActionTypes.SET_CMS_PAGE_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Clears the page and cancels a running request. */
export const removeCmsPage = defineAction(ECmsPageActionTypes.REMOVE_CMS_PAGE);
