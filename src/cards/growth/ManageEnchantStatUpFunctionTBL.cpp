/*
 * Reads rows of three numbers, the second of which is the key.
 */
#include "cards/growth/ManageEnchantStatUpFunctionTBL.h"

TABLE(ManageEnchantStatUpFunctionTBL)

ManageEnchantStatUpFunctionData ManageEnchantStatUpFunctionTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2)};
}
