/**
 * Types SVG imports as the nested shapes that the transformer exports.
 */
declare module '*.svg' {
  const drawing: import('./types').Shape;
  export default drawing;
}
