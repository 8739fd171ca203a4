/*
 * Maps the state of a competition to the element at the right of a card's header. An active one
 * shows a player icon with the count, and the other known states show a chip.
 */
import { useTranslation } from '@/core/language/useTranslation';
import { CardBadge } from '@/ui/card';
import { Chip } from '@/ui/chip';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';

interface PromoCardLabelProps {
  status: string;
  participants: number;
}

/** Number of participants of an active competition, or a label for an upcoming or finished one. */
export function PromoCardLabel({ status, participants }: PromoCardLabelProps) {
  const { t } = useTranslation();
  switch (status) {
    case 'active':
      return (
        <CardBadge left={<Icon name="players" size={16} color="brand-color-3-500" />}>
          <Typography size="sm" strong kind="primary-1-600">
            {participants}
          </Typography>
        </CardBadge>
      );
    case 'upcoming':
      return <Chip kind="success" text={t('SOON')} />;
    case 'finished':
      return <Chip text={t('FINISHED')} />;
    // An unknown status gives no label, and the header then has nothing on that side.
    default:
      return null;
  }
}
