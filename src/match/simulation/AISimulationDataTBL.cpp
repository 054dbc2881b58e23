#include "match/simulation/AISimulationDataTBL.h"

TABLE(AISimulationDataTBL)

bool AISimulationDataTBL::Load() {
  data = {};
  int key = 0;
  bool isRead = ReadRows([&](const Row& row) {
    if (HasIndex(data, key)) data[key++] = row.Floats<ToInt(AISimulationType::Max)>(0);
  });
  auto& lowest = At(data, AISimulationDataType::APM_DEFAULT_VALUE_MIN);
  auto& highest = At(data, AISimulationDataType::APM_DEFAULT_VALUE_MAX);
  isWhole = isRead && key == Count(data) && std::ranges::equal(lowest, highest, std::less());
  return isWhole;
}
