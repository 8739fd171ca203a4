/** Only iOS keeps games on the phone, so only there the app carries what unpacks and serves them. */
const onlyIos = { platforms: { android: null } };

module.exports = {
  dependencies: {
    '@dr.pogodin/react-native-fs': onlyIos,
    '@dr.pogodin/react-native-static-server': onlyIos,
    'react-native-zip-archive': onlyIos,
  },
};
