/**
 * Replaces the mock's shareable by a shared value whose changes `hearShared` notices.
 */
const standIn = require('react-native-worklets/lib/module/mock');
const { shared } = require('./shared.cjs');

module.exports = { ...standIn, createShareable: (thread, value) => shared(value) };
