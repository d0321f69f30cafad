import type { AppAction } from './actions';
import { slice } from './family';
import type { RootState } from './rootReducer';

const unused = slice<AppAction>()({}, {});

/** Slices of features that are gone: nothing fills them, and each keeps only what is still read. */
export const legacy = {
  checklist: unused,
  contacts: unused,
  country: unused,
  form: slice<AppAction>()({ currencyData: null }, {}),
  province_city: unused,
  source: unused,
};

export const legacySelectors = {
  getFormCurrencyData: (state: RootState) => state.form.currencyData,
};
