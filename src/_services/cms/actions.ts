export enum ECmsPageActionTypes {
  GET_CMS_PAGE = '@cmsPage/GET_CMS_PAGE',
  SET_CMS_PAGE = '@cmsPage/SET_CMS_PAGE',
  SET_CMS_PAGE_ERROR = '@cmsPage/SET_CMS_PAGE_ERROR',
  REMOVE_CMS_PAGE = '@cmsPage/REMOVE_CMS_PAGE',
}
