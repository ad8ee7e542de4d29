import {ImageManipulator, type ImageManipulatorContext} from 'expo-image-manipulator';

// The package's types for browsers name the class where its one object stands.
export const manipulator = ImageManipulator as unknown as {manipulate(path: string): ImageManipulatorContext};
