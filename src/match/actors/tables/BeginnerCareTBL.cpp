/*
 * Draws a random forced hit or out for the caller, from a table into which Add lets no other kind
 * of row.
 */
#include "match/actors/tables/BeginnerCareTBL.h"

TABLE(BeginnerCareTBL)

const BeginnerCareData* BeginnerCareTBL::GetRandomData(ForcedType type) {
  auto rows = FindRows(&BeginnerCareData::type, type);
  if (!rows.empty()) return rows[Random::Int(0, Count(rows))];
  Log::Error("[TBL] {0} : data({1}) is not exists!", Inst().ToString(), NameOf(type));
  // Static, so the returned pointer outlives the call; both angles stay 0.
  static constexpr BeginnerCareData kNeutral{.hitForce = 200};
  return &kNeutral;
}

std::string BeginnerCareTBL::ToString() const {
  // With 3 hits and 4 outs loaded, the text in brackets is "2,Hit.3,Out.4".
  std::string counts = std::to_string(ToInt(ForcedType::Max));
  for (ForcedType type : {ForcedType::Hit, ForcedType::Out}) {
    counts = Format("{0},{1}.{2}", counts, NameOf(type), FindRows(&BeginnerCareData::type, type).size());
  }
  return Format("{0}({1})", name(), counts);
}

void BeginnerCareTBL::Add(BeginnerCareData&& data) {
  if (data.type == ForcedType::Hit || data.type == ForcedType::Out) ListTable::Add(std::move(data));
}

BeginnerCareData BeginnerCareTBL::ReadRow(const Row& row) {
  return {ForcedType{row.Int(0)}, row.Float(1), row.Float(2), row.Float(3)};
}
