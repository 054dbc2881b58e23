/*
 * Reads the tables behind a created player's stats and finds their rows by type, position, form or
 * strength. The basis table unpacks one wide row into stats, pitches and positions, while the
 * pitch table turns its rows around, so that a pitching type leads to its slot.
 */
#include "cards/myplayer/MyPlayerStatTables.h"

TABLE(MyPlayerBasisStatTBL)
TABLE(MyPlayerAddPitchTypeTBL)
TABLE(MyPlayerAddPositionTBL)
TABLE(MyPlayerTendencyUpStatTBL)

MyPlayerBasisStatData MyPlayerBasisStatTBL::ReadRow(const Row& row) {
  // The blocks of cells adjoin: eight pitch slots of 6 cells from 10 end at 58, and three pitcher
  // stats from there end at 61. A change to one count moves all later blocks.
  constexpr int kPitches = 10, kPitchCells = 6, kPitcherStats = 58, kFitness = 61;
  MyPlayerBasisStatData data{.playerType = row.Int(0),
                             .mainPosition = row.Int(1),
                             .pitchingForm = row.Int(2),
                             .batterStat = row.Ints<7>(3),
                             .pitchStatType = row.Ints<kPitchSlotCount>(kPitches, kPitchCells),
                             .pitcherStat = row.Ints<3>(kPitcherStats)};
  for (int slot = 0; slot < kPitchSlotCount; ++slot) {
    // The first cell of a slot is its type, read above. Slot 2 starts at cell 22, so its other
    // values are in 23 and 24 to 27.
    int cell = kPitches + kPitchCells * slot;
    data.pitchStat[slot] = {row.Int(cell + 1), row.Ints<4>(cell + 2)};
  }
  int first = ToInt(PlayerPosition::C);
  // The cells start with the catcher; the entries of `position` below C stay 0.
  for (int position = first; position < kPositionCount; ++position) {
    data.position[position] = row.Int(kFitness + position - first);
  }
  return data;
}

const MyPlayerBasisStatData* MyPlayerBasisStatTBL::GetMyPlayerBasisStatData(int type, int mainPosition, int form) {
  return FindRow([&](const auto& data) {
    return data.playerType == type && data.mainPosition == mainPosition && data.pitchingForm == form;
  });
}

bool MyPlayerAddPitchTypeTBL::Load() {
  return ReadRows([this](const Row& row) {
    for (int type : row.Ints<3>(1)) {
      // A row holds a slot and up to three types; a type of 0 or less marks an unused cell. A type
      // may occur only once in the whole table, since it can have only one slot.
      if (type > 0 && !slots.emplace(type, row.Int(0)).second) throw GameError("repeated pitching type");
    }
  });
}

int MyPlayerAddPitchTypeTBL::GetPitchingDirection(int type) {
  auto slot = Inst().slots.find(type);
  return slot == Inst().slots.end() ? 0 : slot->second;
}

MyPlayerAddPositionData MyPlayerAddPositionTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3)};
}

const MyPlayerAddPositionData* MyPlayerAddPositionTBL::FindOrLog(int key) {
  const MyPlayerAddPositionData* data = Find(key);
  if (!data) Log::Error("[TBL] {0} : player({1}) is not exists!", Inst().ToString(), key);
  return data;
}

// An empty result keeps an unknown position apart from a base skill of 0. `GetBaseAddSkill`
// returns 0 instead, which adds nothing.
std::optional<int> MyPlayerAddPositionTBL::GetBaseSkill(int key) {
  const auto* data = FindOrLog(key);
  return data ? std::optional(data->skill) : std::nullopt;
}

int MyPlayerAddPositionTBL::GetBaseAddSkill(int key) {
  const auto* data = FindOrLog(key);
  return data ? data->addSkill : 0;
}

MyPlayerTendencyUpStatData MyPlayerTendencyUpStatTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Ints<kStatCount>(2)};
}

// `position` is the table's type, 1 or 2, not a place on the field. Callers must leave out the -1
// entries of the result when they add it up.
const MyPlayerTendencyUpStatData* MyPlayerTendencyUpStatTBL::GetAddStat(int position, int tendencyType) {
  return FindRow([&](const auto& data) { return data.type == position && data.tendencyType == tendencyType; });
}
