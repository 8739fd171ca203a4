/** SVG content of each language's flag, for a 24 × 24 view box. */
export const flags: Record<string, string> = {
  en: `<path fill="#012169" d="M0 0h24v24H0z"/>
    <path stroke="#fff" stroke-width="4.6" d="m0 0 24 24M24 0 0 24"/>
    <path stroke="#c8102e" stroke-width="1.8" d="m0 0 24 24M24 0 0 24"/>
    <path stroke="#fff" stroke-width="7.4" d="M12 0v24M0 12h24"/>
    <path stroke="#c8102e" stroke-width="4.2" d="M12 0v24M0 12h24"/>`,
  de: '<path fill="#1a1a1a" d="M0 0h24v8H0z"/><path fill="#dd0000" d="M0 8h24v8H0z"/><path fill="#ffce00" d="M0 16h24v8H0z"/>',
  es: '<path fill="#aa151b" d="M0 0h24v24H0z"/><path fill="#f1bf00" d="M0 6h24v12H0z"/><path fill="#aa151b" d="M6 9h3v5a1.5 1.5 0 0 1-3 0z"/>',
  'pt-br': `<path fill="#009b3a" d="M0 0h24v24H0z"/><path fill="#fedf00" d="m12 4 10 8-10 8L2 12z"/>
    <circle cx="12" cy="12" r="4.2" fill="#002776"/><path fill="none" stroke="#fff" stroke-width=".9" d="M8 11.2c3-.7 5.8.2 7.9 2.3"/>`,
  ja: '<path fill="#fff" d="M0 0h24v24H0z"/><circle cx="12" cy="12" r="6.2" fill="#bc002d"/>',
};
