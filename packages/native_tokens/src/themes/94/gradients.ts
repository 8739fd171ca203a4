import type { Theme } from '@/ui/theme';

const page = '#2F2B2A';
const clearPage = 'rgba(47, 43, 42, 0)';

export const gradients: Theme['gradients'] = {
  'gradient-1': { colors: ['#51558A', page] },
  'gradient-2': { colors: ['#8E4343', page] },
  'gradient-3': { colors: ['#456A58', page] },
  'gradient-4': { colors: ['#7C4682', page] },
  'gradient-5': { colors: ['#75593A', page] },
  'gradient-6': { colors: ['#276579', page] },
  'gradient-7': { colors: ['#8F5351', page] },
  'gradient-8': { colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'], angle: 0, locations: [0.5, 1] },
  'gradient-9': { colors: [page, clearPage], angle: 270, locations: [0.4, 1] },
  'gradient-10': { colors: ['#3E3938', 'rgba(62, 57, 56, 0.5)'] },
  'gradient-11': { colors: [page, clearPage], angle: 0 },
  'gradient-13': null,
  'gradient-14': null,
  'gradient-15': null,
  'gradient-16': null,
  'gradient-17': null,
  'gradient-18': null,
  'gradient-19': null,
};
