/**
 * A browser is told of one file for each picture, the smallest, which looks blurred on a phone. It
 * gets the sharpest under that name; the size on the page stays that of the smallest.
 */
module.exports = (asset) => ({ ...asset, files: asset.files.slice(-1), scales: [1] });
