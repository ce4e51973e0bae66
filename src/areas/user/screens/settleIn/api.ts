/*
 * Sends a shop application as one POST, tidying the typed values and renaming two fields for the
 * server on the way.
 */
import { post } from '@/app/http/request'
import { type ShopApplication, sanitizePhone } from './shopApplication'

/**
 * A phone typed as `03-1234 5678` goes out as `mobile: '0312345678'`. The other fields lose only
 * their outer spaces, so a field of nothing but spaces is sent as an empty string. Validity is not
 * checked here; a caller that needs it runs `validatePhone` first.
 */
export const sendShopApplication = ({ name, phone, email, company }: ShopApplication) =>
  post('/kobanest/merchant_interest/add', {
    name: name.trim(),
    mobile: sanitizePhone(phone),
    email: email.trim(),
    company_name: company.trim(),
  })
