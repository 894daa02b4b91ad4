import { recordOf, type Sample } from './sample';

const samples: Sample[] = [];

export const people = () => samples.map(recordOf);
