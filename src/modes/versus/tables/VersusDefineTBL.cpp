#include "modes/versus/tables/VersusDefineTBL.h"

TABLE(VersusDefineTBL)

VersusDefineData VersusDefineTBL::ReadRow(const Row& row) { return {row.Int(6)}; }
