export { Fragment as SafeArea } from 'react';
