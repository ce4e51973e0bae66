// Prints what the benchmarks have recorded as one table. A missed aim is marked, and fails nothing.

import { availableParallelism, loadavg } from 'node:os'
import type { Reporter, TestCase, TestError, TestResult } from '@playwright/test/reporter'
import type { Sample } from './bench'

export default class TableReporter implements Reporter {
  private rows = new Map<string, Sample[]>()

  onError({ message }: TestError): void {
    console.error(message)
  }

  onTestEnd(test: TestCase, { annotations, errors }: TestResult): void {
    for (const { stack, message } of errors) console.error(`${test.title}: ${stack ?? message}`)
    for (const { type, description = '' } of annotations) {
      if (type !== 'sample') continue
      const sample: Sample = JSON.parse(description)
      this.rows.set(sample.row, [...(this.rows.get(sample.row) ?? []), sample])
    }
  }

  onEnd(): void {
    const lines = [...this.rows].map(([row, samples]) => {
      const { unit, aim } = samples[0]
      const values = samples.map(({ value }) => value).sort((a, b) => a - b)
      const median = (values[(values.length - 1) >> 1] + values[values.length >> 1]) / 2
      const short = (value: number) => Number(value >= 100 ? value.toFixed() : value.toPrecision(2))
      const range = values.length > 1 ? `${short(values[0])}-${short(values[values.length - 1])}` : ''
      const missed = aim !== undefined && median > aim
      return [row, `${short(median)} ${unit}`, range, aim === undefined ? '' : `${aim} ${unit}`, missed ? 'missed' : '']
    })
    const table = [['On a mid-range phone', 'median', 'range', 'aim', ''], ...lines]
    const widths = table[0].map((_, i) => Math.max(...table.map((cells) => cells[i].length)))
    for (const cells of table)
      console.log(cells.map((cell, i) => (i ? cell.padStart(widths[i]) : cell.padEnd(widths[i]))).join('  '))
    console.log(
      `\nLoad ${loadavg()[0].toFixed(1)} on ${availableParallelism()} cores; other programs stretch all times.`,
    )
  }
}
