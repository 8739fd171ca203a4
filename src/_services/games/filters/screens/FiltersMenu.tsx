import { StyleSheet } from 'react-native';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { AsyncContent } from '@/ui/feedback';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useGamesTranslationMessages } from '../../messages';
import { useFiltersMenu, useFiltersMenuItems } from '../hooks';
import type { FiltersMenuSettings } from '../modals';
import { FilterGroup } from './FilterGroup';
import { FiltersHeader } from './FiltersHeader';

/** Modal for selecting filters. The page applies them when the player presses "Show results". */
export function FiltersMenu({ settings }: ModalProps<FiltersMenuSettings>) {
  const { SECTION, SEARCH_GROUP_NAME } = settings.FiltersUrlManagerContext;
  const themed = useStylesTheme(getStylesTheme);
  const { cancel, showResults, notFound } = useGamesTranslationMessages();
  const { filtersMenuItems, request } = useFiltersMenuItems(SECTION, settings.filter);
  const menu = useFiltersMenu({ ...settings, filtersMenuItems });
  const { mobileCount } = menu;
  return (
    <Modal onBack={menu.onCancelClick} modalStyles={themed.modal}>
      <FiltersHeader searchGroupName={SEARCH_GROUP_NAME} onClear={menu.clearQuery} />
      <ModalContent fullWidth background="secondary-5" style={stylesBase.content} styleContentWrap={stylesBase.groups}>
        <AsyncContent {...request} isBlank={!filtersMenuItems?.length} empty={notFound} style={stylesBase.waiting}>
          {filtersMenuItems?.map((group) => (
            <FilterGroup key={group.slug} group={group} menu={menu} />
          ))}
        </AsyncContent>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem style={stylesBase.cancel}>
          <Button kind="link" text={cancel} onPress={menu.onCancelClick} />
        </ModalFooterItem>
        <ModalFooterItem style={stylesBase.results}>
          <Button
            kind="primary1"
            text={`${showResults} ${mobileCount ? `(${mobileCount})` : ''}`}
            disabled={menu.isDisableShowResult}
            onPress={menu.onShowResultsClick}
          />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({
  content: { marginVertical: 0 },
  waiting: { width: '100%' },
  cancel: { flexBasis: 80, minWidth: 80 },
  results: { flexBasis: 180 },
  groups: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingVertical: 8, paddingHorizontal: 16 },
});

const getStylesTheme = ({ colors }: Theme) => ({ modal: { backgroundColor: colors['secondary-5'] } });
