/** The shared patterns of entries, each looked for in the whole text. */
export const RegExList = {
  usZip: /^\d{5}(-?\d{4})?$/,
  usPhone: /^\(?[2-9]\d{2}\)?[- ]?[2-9]\d{2}[- ]?\d{4}$/,
  /** Looks at the beginning only. */
  email: /^[a-zA-Z0-9.!#$%&'*+,/=?^_`{|}~-]+@[a-zA-Z0-9-]+\.[a-zA-Z]+/,
  description: /^[a-zA-Z0-9#,.'$%&()_:;?\n -]*$/,
  name: /^[a-zA-Z.'-]*$/,
  lastName: /^[a-zA-Z.' -]*$/,
  companyName: /^[a-zA-Z0-9!&,.'()/ -]*$/,
  onlyIntNumbers: /^[0-9]+$/,
  /** Street, City, ST 12345 */
  locationValidation: /^(?<street>.*),\s*(?<city>[^,]*\p{L}[^,]*),\s*(?<state>[a-zA-Z]{2}) (?<zip>[0-9]{5})\s*$/u,
  validDateYYYYMMDD:
    /^\d{4}[-/\s]?((0[13578]|1[02])[-/\s]?([0-2]\d|3[01])|(0[469]|11)[-/\s]?([0-2]\d|30)|02[-/\s]?[0-2]\d)$/,
  freeTextRegEx: /^[a-zA-Z0-9./ -]*$/,
  vehicleMake: /^[a-zA-Z -]*$/,
  vehicleModel: /^[a-zA-Z0-9/ -]*$/,
  accountPIN: /^\d{6}$/,
  associateNumber: /^\d{6}$/,
};
