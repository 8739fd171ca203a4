/** Gradients for the background of promotions. */
export enum EBackgroundGradients {
  GRADIENT_1 = 'gradient-1',
  GRADIENT_2 = 'gradient-2',
  GRADIENT_3 = 'gradient-3',
  GRADIENT_4 = 'gradient-4',
  GRADIENT_5 = 'gradient-5',
  GRADIENT_6 = 'gradient-6',
  GRADIENT_7 = 'gradient-7',
  GRADIENT_13 = 'gradient-13',
  GRADIENT_14 = 'gradient-14',
  GRADIENT_15 = 'gradient-15',
  GRADIENT_16 = 'gradient-16',
  GRADIENT_17 = 'gradient-17',
  GRADIENT_18 = 'gradient-18',
  GRADIENT_19 = 'gradient-19',
}

const gradientNames: readonly unknown[] = Object.values(EBackgroundGradients);

/** Returns the gradient with this name, or the first gradient if the server sends an unknown name. */
export function parseBackgroundColor(value: unknown) {
  return gradientNames.includes(value) ? (value as EBackgroundGradients) : EBackgroundGradients.GRADIENT_1;
}
