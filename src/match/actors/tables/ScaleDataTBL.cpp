/*
 * Load opens one file per build id, and ReadData turns it into a list of bones. A file that can't
 * be opened ends the load with failure, but one that can't be parsed is logged and left out, so
 * GetData can return null even for an id in the groups.
 */
#include "match/actors/tables/ScaleDataTBL.h"

TABLE(ScaleDataTBL)

namespace {

struct Group {
  int first, count;
};
// First id and count: {1000000, 5} covers 1000000 to 1000004.
constexpr Group kGroups[]{{1000000, 5}, {1100000, 5}, {1200000, 5}, {1300000, 5}, {1400000, 5}, {2000000, 4}};

Vec3 ReadVector(const Row& row, int cell) { return {row.Float(cell), row.Float(cell + 1), row.Float(cell + 2)}; }

}  // namespace

std::optional<ScaleData> ScaleDataTBL::ReadData(TableReader& reader) try {
  Row row;
  // The first line holds the number of bones.
  int count = reader.ReadLine(row) ? row.Int(0) : 0;
  if (count <= 0) return {};
  ScaleData data;
  while (Count(data.bones) < count) {
    // A file with fewer bone lines than promised is rejected whole.
    if (!reader.ReadLine(row)) return {};
    data.bones.push_back({row.Text(0), ReadVector(row, 1), ReadVector(row, 4), row.Int(7) == 1});
  }
  return data;
} catch (const GameError&) {
  return {};
}

const ScaleData* ScaleDataTBL::GetData(int nScaleUID) {
  auto& records = Inst().dicData;
  if (auto found = records.find(nScaleUID); found != records.end()) return &found->second;
  Log::Error("[TBL] {0} : scale({1}) is not exists!", Inst().ToString(), nScaleUID);
  return nullptr;
}

bool ScaleDataTBL::Load() {
  for (auto [first, count] : kGroups) {
    for (int uid = first; uid < first + count; ++uid) {
      TableReader reader;
      if (!reader.Open("TBL", std::to_string(uid), false)) return false;
      if (auto data = ReadData(reader)) {
        dicData.emplace(uid, std::move(*data));
      } else {
        Log::Error("[TBL] {0} : file({1}) read failed!", ToString(), uid);
      }
    }
  }
  return true;
}
