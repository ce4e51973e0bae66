export type PickerValue = string | number

export interface PickerColumn<Value extends PickerValue = PickerValue> {
  /** What the column is about. It stands above it where there are several. */
  label: string
  options: readonly { value: Value; label: string }[]
}

/** A function where a column depends on the values before it: the cities of a prefecture, the days of a month. */
export type PickerColumns<Value extends PickerValue> =
  readonly PickerColumn<Value>[] | ((values: readonly Value[]) => readonly PickerColumn<Value>[])

/** The columns with a value that each of them offers: the wanted one, else the nearest number, else the first. */
export function resolveColumns<Value extends PickerValue>(source: PickerColumns<Value>, wanted: readonly Value[]) {
  const values = [...wanted]
  const read = () => (typeof source === 'function' ? source(values) : source)
  let columns = read()
  for (let i = 0; i < columns.length; i++) {
    const offered = columns[i].options.map(({ value }) => value)
    const value = values[i]
    if (offered.includes(value)) continue
    if (typeof value === 'number') offered.sort((a, b) => Math.abs(Number(a) - value) - Math.abs(Number(b) - value))
    values[i] = offered[0]
    columns = read()
  }
  return { columns, values: values.slice(0, columns.length) }
}
