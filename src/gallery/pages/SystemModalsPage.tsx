/*
 * Offers a button for each system modal that has an entry in modalMap, and opens the modal through
 * the Redux store with sample settings. A press looks up the settings by the modal's id and
 * dispatches showModal, and two of the ids need a further step.
 */
import '@/app/systemModals';
import { useDispatch } from 'react-redux';
import { setTermsData } from '@/_services/user/actions';
import { Section } from '@/gallery/Section';
import { hideModal, showModal } from '@/system/modals/actions';
import { modalMap } from '@/system/modals/modalMap';
import { EPrivacyAndTerms, ESystemModalNames as system } from '@/system/modals/system';
import { Button } from '@/ui/button';

const MEGABYTE = 1024 * 1024;

/**
 * Reports 1 MB of the 2 MB package, then fails after three seconds, so the update modal gets both
 * a partial progress and an error to show.
 */
async function download(onProgress: (receivedBytes: number) => void): Promise<never> {
  onProgress(MEGABYTE);
  await new Promise((resolve) => setTimeout(resolve, 3000));
  throw new Error('The connection was lost');
}

const terms = { message: '', showAgreeWithTerms: true, showDataPolicy: true };

/**
 * Keyed by modal id. A modal without an entry here is opened with undefined settings.
 */
const settings: Record<string, object> = {
  [system.confirmLicenseModal]: { mode: EPrivacyAndTerms.termsAndConditions },
  [system.showConfirmUserModal]: { email: 'emma@velmora.example' },
  [system.updateAvailableModal]: {
    update: { description: 'Faster tables, and a calmer lobby', packageSize: 2 * MEGABYTE, download },
  },
  [system.userCustomModal]: {
    data: {
      title: 'A seat is waiting for you',
      text: 'The Grand Salon opens its high table tonight. Your first hour is on the house.',
      image_id: 'banner-salon.webp',
      button: { text: 'Take a seat', url: '/live-casino' },
    },
  },
};

export function SystemModalsPage() {
  const dispatch = useDispatch();
  const openModal = (id: string) => {
    dispatch(showModal({ id, settings: settings[id] }));
    // The terms reach the store by an action of their own, apart from the modal's settings.
    if (id === system.confirmLicenseModal) dispatch(setTermsData(terms));
    // This modal has no close button.
    if (id === system.geoPositionInit) setTimeout(() => dispatch(hideModal(id)), 3000);
  };
  return (
    <Section title="System">
      {Object.values(system)
        .filter((id) => modalMap.get(id))
        .map((id) => (
          <Button key={id} kind="secondary1" text={id} onPress={() => openModal(id)} />
        ))}
    </Section>
  );
}
