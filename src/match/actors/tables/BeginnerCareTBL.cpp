#include "match/actors/tables/BeginnerCareTBL.h"

TABLE(BeginnerCareTBL)

const BeginnerCareData* BeginnerCareTBL::GetRandomData(ForcedType type) {
  auto rows = FindRows(&BeginnerCareData::type, type);
  return rows.empty() ? nullptr : rows[Random::Int(0, Count(rows))];
}

BeginnerCareData BeginnerCareTBL::ReadRow(const Row& row) {
  return {row.Enum<ForcedType>(0), row.Float(1), row.Float(2), row.Float(3)};
}
