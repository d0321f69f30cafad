export const getManufacturer = () => '';

/** A page that the user is looking at is never stopped. */
export const isExemptFromSaving = async () => true;

export const openSavingSettings = async () => {};
