export { Fragment as AboveAll } from 'react';
