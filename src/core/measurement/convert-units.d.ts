declare module 'convert-units' {
  type Unit = { abbr: string; measure: string; system: string };
  type Conversion = {
    from(unit: string): Conversion;
    to(unit: string): number;
    list(): Unit[];
  };
  export default function convert(value?: number): Conversion;
}
