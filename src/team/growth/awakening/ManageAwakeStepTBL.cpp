#include "team/growth/awakening/ManageAwakeStepTBL.h"

TABLE(ManageAwakeStepTBL)

bool ManageAwakeStepTBL::Load() {
  return ReadRows([this](const Row& row) {
    for (int column = 0; column < row.size(); ++column) At(values_, column) = row.Int(column);
  });
}
