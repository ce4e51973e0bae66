/*
 * Sends a finished review to the commentOrder call, whose path has an extra groups/ for a group
 * deal.
 */
import { post } from '@/app/http/request'
import type { Result } from '@/app/http/results'
import { orderPath } from '@/areas/order/orderStates'
import type { OrderType } from '@/links/order'
import type { OrderReviewSubmission } from './orderReview'

export const sendReview = (type: OrderType, review: OrderReviewSubmission): Promise<Result<unknown>> =>
  post(orderPath(type, 'commentOrder'), review, { quiet: true })
