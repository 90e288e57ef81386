// Stands for the files of `npm run setup`, as the number that the bundler gives for a file.
module.exports = 1;
