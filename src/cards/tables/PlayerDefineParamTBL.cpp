/*
 * Stores cell 0 as the id and cell n as parameter n - 1.
 */
#include "cards/tables/PlayerDefineParamTBL.h"

TABLE(PlayerDefineParamTBL)

PlayerDefineParam PlayerDefineParamTBL::ReadRow(const Row& row) {
  PlayerDefineParam data{row.Int(0)};
  for (int cell = 1; cell < row.size(); ++cell) At(data.param, cell - 1) = row.Float(cell);
  return data;
}
