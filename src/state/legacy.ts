import type { AppAction } from './actions';
import { slice } from './family';
import type { RootState } from './rootReducer';

const unused = slice<AppAction>()({}, {});

/** Slices of features that no longer exist. Nothing fills them; they hold only what selectors still read. */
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
