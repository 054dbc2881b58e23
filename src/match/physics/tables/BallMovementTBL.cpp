/*
 * Collects movement offsets per pitch and stat level, and hands them out as vectors.
 */
#include "match/physics/tables/BallMovementTBL.h"

#include "app/helpers/Debug.h"
#include "match/physics/tables/StatLevels.h"

TABLE(BallMovementTBL)

std::vector<Vec3> BallMovementData::vec() const {
  std::vector<Vec3> offsets;
  // Three values make an offset; an incomplete group at the end is dropped.
  for (size_t i = 0; i + 2 < value.size(); i += 3) offsets.emplace_back(value[i], value[i + 1], value[i + 2]);
  return offsets;
}

const BallMovementData* BallMovementTBL::GetData(int tID, int stat) {
  if (auto* levels = Inst().dicData.Find(tID)) return &At(*levels, StatLevels::NearestIndexOf(stat));
  Debug::LogErrorFormat("[BallMovementTBL] BallKey(tID({0}),stat({1}))", tID, stat);
  return nullptr;
}

bool BallMovementTBL::Load() {
  return ReadRows([this](const Row& row) {
    std::vector<BallMovementData>& levels = dicData[row.Int(0)];
    levels.resize(StatLevels::Length());
    int cell = 3;
    // A row adds one number to each level, so a point's x, y and z come from three successive
    // rows. Reordering a pitch's rows would mix up its offsets.
    for (BallMovementData& level : levels) level.value.push_back(row.Float(cell++));
  });
}
