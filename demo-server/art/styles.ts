/** The looks of the games' covers. */
export type CoverStyle = 'neon' | 'deco' | 'night' | 'fruit' | 'gold' | 'candy' | 'ocean' | 'ember' | 'jade' | 'saloon';
