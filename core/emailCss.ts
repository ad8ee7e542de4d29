/** For the editor and for reading. The element around an email has the class "letter". */
export const emailCss = `
  .letter p { margin: 0; }
  .letter img { max-width: 100%; }
  .letter a { color: #5e30e3; }
  .letter hr { height: 4px; margin: 15px 0; border: 0; background: #dedede; }
  .letter .image { display: table; clear: both; max-width: 50%; margin: 1em auto; text-align: center; }
  .letter .image img { width: 100px; height: 100px; }
  .letter .image-style-align-left { float: left; margin-right: 10px; }
  .letter .image-style-align-right { float: right; margin-left: 10px; }
  .letter .editor-email-signature p { font-size: 14px; line-height: 1.5; }
  .letter .editor-email-signature a { color: #131416; text-decoration: none; cursor: pointer; transition: color .25s ease; }
  .letter .editor-email-signature a:active, .letter a:focus, .letter a:hover { color: #00adaf; }
  .letter .text-huge { font-size: 1.8em; }
  .letter .text-big { font-size: 1.4em; }
  .letter .text-small { font-size: .85em; }
  .letter .text-tiny { font-size: .7em; }
`;
