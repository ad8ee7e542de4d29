/**
 * The palette from which the button themes take their colors.
 */
export const DesignColors = {
  _QUILLNEST: '#131416',
  _QUILLNEST_RED: '#D73333',
  BLUE: {_THREE: '#5E30E3'},
  WHITE: {_ONE: '#FFFFFF', _THREE: '#F6F7F8'},
};
