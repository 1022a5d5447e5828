// Tests keep the phone's texts in memory.
module.exports = require('@react-native-async-storage/async-storage/jest/async-storage-mock');
