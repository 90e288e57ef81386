import { getTrainingTypeName, getTrainingTypeNameOrRaw } from '.';

it('refuses a type that it does not know, which screens show as it came', () => {
  expect(['feedback', '', undefined].map(getTrainingTypeName)).toEqual(['Feedback on video', '', undefined]);
  expect(() => getTrainingTypeName('constructor')).toThrow('Unknown training type name: constructor');
  expect(['constructor', undefined].map(getTrainingTypeNameOrRaw)).toEqual(['constructor', '']);
});
