import { Model, at, list, number, object, required, text } from './model';
import { printed } from './printed';

class Vehicle extends Model({ vin: text, year: number }) {}
class Card extends Model({
  title: text,
  image: at('encodedImage', text),
  vehicles: list(object(() => Vehicle)),
  password: text,
}) {}
class Answer extends Model({ cards: required(list(object(() => Card))) }) {}

const json = { title: 'Auto', encodedImage: 'AAAA', vehicles: [{ vin: 'V1', year: 2020 }], password: 'x1' };

test('reads and writes the names of the service, absent values as null', () => {
  const card = Card.fromJson(json);
  expect(card.image).toBe('AAAA');
  expect(card.vehicles?.[0]).toBeInstanceOf(Vehicle);
  expect(card.toJson()).toEqual(json);
  expect(new Card({ title: 'Auto' }).toJson()).toEqual({
    title: 'Auto',
    encodedImage: null,
    vehicles: null,
    password: null,
  });
});

test('a copy keeps what is absent from the changes', () => {
  const card = Card.fromJson(json);
  expect(card.copyWith({ title: undefined, image: 'BBBB' })).toEqual(new Card({ ...card, image: 'BBBB' }));
  expect(card.without('title').title).toBeUndefined();
  expect(card.equals(Card.fromJson(json))).toBe(true);
});

test('an answer of the wrong shape is an error', () => {
  expect(() => Card.fromJson({ title: 5 })).toThrow(TypeError);
  expect(() => Card.fromJson({ vehicles: ['V1'] })).toThrow(TypeError);
  expect(() => Answer.fromJson({})).toThrow(TypeError);
});

test('the text form masks secrets, however deep', () => {
  const text = String(new Answer({ cards: [Card.fromJson(json)] }));
  expect(text).toContain('title: Auto');
  expect(text).not.toContain('x1');
  expect(printed({ otp: '123456', search: { agreementNumber: '123456789' } })).not.toMatch(/\d/);
});
