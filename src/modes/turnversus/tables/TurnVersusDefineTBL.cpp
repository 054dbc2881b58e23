/*
 * Loads a single line of constants, one value for each column.
 */
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"

TABLE(TurnVersusDefineTBL)

bool TurnVersusDefineTBL::Load() {
  return ReadRows([this](const Row& row) {
    // A second line would be added behind the first and never be reached by its `Type`.
    if (!values.empty()) throw GameError("repeated key");
    for (int column = 0; column < row.size(); ++column) values.push_back(row.Int(column));
  });
}
