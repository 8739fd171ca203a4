export const es: Record<string, string> = { Close: 'Cerrar' };
