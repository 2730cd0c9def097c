const { CodeGenerator } = require('expo/config-plugins');

/** Adds code before or after a line of a generated file. Fails where that line is missing, as after an update of Expo. */
module.exports = ({ modResults }, tag, { before, after, code }) => {
  modResults.contents = CodeGenerator.mergeContents({
    tag,
    src: modResults.contents,
    newSrc: code,
    anchor: before ?? after,
    offset: before ? 0 : 1,
    comment: '//',
  }).contents;
};
