/** What a picker shows, in its order, and the codes that the service has for it. Whatever it lacks has neither. */
const codeTable = (codes: Record<string, string>) => ({
  texts: Object.keys(codes),
  getCode: (text: string | undefined) => Object.entries(codes).find(([known]) => known === text)?.[1],
  getText: (code: string | undefined) => Object.entries(codes).find(([, known]) => known === code)?.[0],
});

export const MaritalStatus = codeTable({ Married: 'M', Single: 'S', Divorced: 'D', Widowed: 'W', Separated: 'P' });

export const RelationshipType = codeTable({
  Spouse: 'Spouse',
  Child: 'Child',
  'Co Owner': 'CoOwner',
  Employee: 'Employee',
  Other: 'Other',
});

export const Suffix = codeTable({
  I: 'c_Ir',
  II: 'c_II',
  III: 'c_III',
  IV: 'c_IV',
  V: 'c_V_Ext',
  VI: 'c_VI_Ext',
  VII: 'c_VII_Ext',
  VIII: 'c_VIII_Ext',
  IX: 'c_IX_Ext',
  X: 'c_X_Ext',
  'Jr.': 'jr',
  'Sr.': 'sr',
});

export const FullTimeEmployment = codeTable({
  '12+ months': 'GE_12mo',
  '6-11 months': '6-11mo',
  '0-5 months': '0-5mo',
  Other: 'Other',
});

export const CurrentEmployment = codeTable({
  '12+ months (NOT including Student)': 'GE12MoNotInclStudent_Ext',
  '6-11 months (NOT including Student)': '6To11MoNotInclStudent_Ext',
  '0-5 months (NOT including Student)': '0To5MoNotInclStudent_Ext',
  '12+ months (Student ONLY)': 'GE12MoStudent_Ext',
  '6-11 months (Student ONLY)': '6To11MoStudent_Ext',
  '0-5 months (Student ONLY)': '0To5MoStudent_Ext',
  Homemaker: 'Homemaker_Ext',
  'Laid Off': 'LaidOff_Ext',
  Unemployed: 'Unemployed_Ext',
  Retired: 'Retired_Ext',
});
