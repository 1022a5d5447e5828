// Every test runs on a phone without a notch.
module.exports = require('react-native-safe-area-context/jest/mock').default;
