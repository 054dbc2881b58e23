/*
 * Turns each credits row into an id, a text and a font size.
 */
#include "app/tables/strings/StringStaffrollTBL.h"

TABLE(StringStaffrollTBL)

StringStaffrollData StringStaffrollTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1), row.Int(2)}; }
