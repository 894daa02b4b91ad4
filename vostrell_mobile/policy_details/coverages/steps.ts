/*
 * Ties the pages for viewing, changing and confirming coverages to the screen names that analytics
 * knows them by. Two pages have a fixed name, while that of the details page is looked up from the
 * coverage it shows.
 */
import { pagesOf } from '../../common/pages/pages_of';

/** By the name of the coverage. */
const detailsScreens = new Map<unknown, string>([
  ['Comprehensive', 'Manage Coverages - Comprehensive'],
  ['Collision', 'Manage Coverages - Collision'],
  ['Rental Reimbursement', 'Manage Coverages - Rental reimbursement'],
  ['New Car Replacement Plus', 'Manage Coverages - New car replacement plus'],
  ['Loan/Lease Gap', 'Manage Coverages - Loan lease gap'],
  ['Original Equipment Manufacturer', 'Manage Coverages - Original equipment manufacturer'],
  ['Medical Payments', 'Manage Coverages - Medical payments'],
  ['Bodily Injury Liability', 'Manage Coverages - Bodily injury liability'],
  ['Property Damage Liability', 'Manage Coverages - Property damage liability'],
  ['Uninsured Motorists Bodily Injury Liability', 'Manage Coverages - Uninsured motorists bodily injury liability'],
  ['Uninsured Motorists Property Damage Liability', 'Manage Coverages - Uninsured motorists property damage liability'],
  ['Identity Theft', 'Manage Coverages - Identity theft'],
  ['Roadside Assistance', 'Manage Coverages - Roadside assistance'],
  ['Accident Forgiveness', 'Manage Coverages - Accident forgiveness'],
  ['Minor Violation Forgiveness', 'Manage Coverages -  Minor violation forgiveness'], // analytics knows it with two blanks
  ['Ebbwell Deductible', 'Manage Coverages - Ebbwell deductible'],
  ['Total Loss Deductible Waiver', 'Manage Coverages - Total loss deductible waiver'],
]);

/**
 * The lookup needs the exact name of the coverage, including capitals and plurals: "Collision" is
 * found, "collision" is not. A name without an entry, or none at all, takes the fallback after the
 * question marks, so a new coverage needs its own line in the map.
 */
export const steps = pagesOf('policies', {
  '/viewOrManageCoverages': 'Manage Coverages - All coverages',
  '/coverageDetails': ({ coverage }) => detailsScreens.get(coverage.name) ?? '',
  '/confirmSubmitCoverages': 'Manage Coverages - Confirm and submit',
});
