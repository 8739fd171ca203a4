import { GiftPicture, GiftPromo } from '../cards';
import type { Gift } from '../types';

export function GiftAntiLooserCard({ gift }: { gift: Gift; closeModal: () => void }) {
  return (
    <GiftPromo>
      <GiftPicture gift={gift} />
    </GiftPromo>
  );
}
