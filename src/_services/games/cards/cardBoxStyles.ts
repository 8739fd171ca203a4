import { ELayoutVersion } from '@/core/system-layout/types';
import { addLayoutStyles } from '@/ui/theme';

const { B2B1, B2B2, B2C1 } = ELayoutVersion;
const commonStyles = { padding: 4 };

/** The box of a card in a grid, by "casino" or "liveDealers" and the layout version. */
export const cardBoxStyles = {
  ...addLayoutStyles(
    { [B2B1]: { aspectRatio: 0.86 }, [B2B2]: { aspectRatio: 1 }, [B2C1]: { aspectRatio: 0.86 } },
    { commonStyles, prefix: 'casino' },
  ),
  ...addLayoutStyles(
    { [B2B1]: { aspectRatio: 1.14 }, [B2B2]: { aspectRatio: 1 }, [B2C1]: { aspectRatio: 1 } },
    { commonStyles, prefix: 'liveDealers' },
  ),
};
