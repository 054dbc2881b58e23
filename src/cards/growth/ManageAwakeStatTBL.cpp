/*
 * Reads a row's type from column 0 and its stats after it.
 */
#include "cards/growth/ManageAwakeStatTBL.h"

TABLE(ManageAwakeStatTBL)

AwakeStatData ManageAwakeStatTBL::ReadRow(const Row& row) { return {row.Byte(0), row.Ints<kStatCount>(1)}; }
