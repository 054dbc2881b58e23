/*
 * Reads each row as a card look, four colours and a name.
 */
#include "cards/growth/ManageAwakeDefineTBL.h"

TABLE(ManageAwakeDefineTBL)

AwakeningDefineData ManageAwakeDefineTBL::ReadRow(const Row& row) {
  return {CardLook::Read(row, 0), row.Int(37), row.Int(38), row.Int(39), row.Int(40), row.Text(41)};
}
