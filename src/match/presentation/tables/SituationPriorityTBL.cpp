#include "match/presentation/tables/SituationPriorityTBL.h"

TABLE(SituationPriorityTBL)

const SituationPriorityData* SituationPriorityTBL::GetData(SimulationResult result) {
  const SituationPriorityData* data = Find(result);
  if (!data && result != SimulationResult::_NONE) Log::Error("[TBL] {0} Data is not exists!", result);
  return data;
}

SituationPriorityData SituationPriorityTBL::ReadRow(const Row& row) {
  SituationPriorityData data{row.Enum<SimulationResult>(0)};
  for (int column = 1; int& step : data.sequence) step = row.Int(column++);
  return data;
}
