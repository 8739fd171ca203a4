/*
 * Answers the app's position checks from two switches that the situations flip. The switches
 * belong to the feature, not to a session, so they apply to everyone connected.
 */
import type { Feature } from '../feature';

/** Ontario only allows play inside the province, so the app regularly reports the player's position. */
export const geoPosition: Feature = ({ get, initData, situations }) => {
  let isOntario = false;
  let isOutside = false;

  initData(() =>
    isOntario
      ? { regulation: 'ontario', geo_ip: { iso: 'CA', country: 'Canada', city: 'Toronto' }, remote_country_code: 'CA' }
      : {},
  );

  // Inside the province, the app is told to ask again after an hour; outside, the delay is 0.
  get('/jsapi/geo/on_ca_tracking', () => ({ is_in: !isOutside, next_check_after_sec: isOutside ? 0 : 3_600 }));

  situations('Ontario', [
    {
      title: "Ontario's rules on or off",
      restart: true,
      isOn: () => isOntario,
      run: () => {
        isOntario = !isOntario;
      },
    },
    {
      title: 'The player leaves the province',
      run: () => {
        isOutside = true;
      },
    },
    {
      title: 'The player comes back',
      run: () => {
        isOutside = false;
      },
    },
  ]);
};
