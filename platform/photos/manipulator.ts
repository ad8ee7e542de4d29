import {ImageManipulator, type ImageManipulatorContext} from 'expo-image-manipulator';

// In the package's types for browsers, `ImageManipulator` is a class. In fact it is an object.
export const manipulator = ImageManipulator as unknown as {manipulate(path: string): ImageManipulatorContext};
