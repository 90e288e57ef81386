// Stands for the files that `npm run setup` makes for live tracking.
module.exports = 'prepared file';
