export const getManufacturer = () => '';

/** No system stops a page that the user looks at. */
export const isExemptFromSaving = async () => true;

export const openSavingSettings = async () => {};
