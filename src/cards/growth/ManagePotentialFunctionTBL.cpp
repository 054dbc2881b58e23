/*
 * Reads rows of a type and a card kind, the key.
 */
#include "cards/growth/ManagePotentialFunctionTBL.h"

TABLE(ManagePotentialFunctionTBL)

ManagePotentialFunctionData ManagePotentialFunctionTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1)}; }
