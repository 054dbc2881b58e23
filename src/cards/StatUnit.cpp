/*
 * Stores, changes and sums up one layer of stats. The four pitching stats live only in the pitch
 * slots: reads average them over the slots that hold a pitch, and their places in `stats` are not
 * used by the getters. Changes end in `OnRefresh`, which tells the layer's listener, if it has
 * one.
 */
#include "cards/StatUnit.h"

#include "cards/PlayerData.h"

using enum PlayerAddStat;

namespace {

/// The index of a pitching stat among the four values of a pitch slot.
int ColumnOf(PlayerAddStat type) {
  using Column = PlayerStatPitcherPitch;
  // The slots hold their values in another order than `PlayerAddStat`. `P_Speed` is one after
  // `P_Control` and so picks `Column::Speed`, which is column 3. The type must be a pitching stat,
  // or the index is out of range.
  constexpr Column columns[] = {Column::Control, Column::Speed, Column::Movement, Column::Power};
  return ToInt(columns[ToInt(type) - ToInt(P_Control)]);
}

std::array<int, 4> Averages(const PitchSlots& slots) {
  std::array<int, 4> sums{};
  int count = 0;
  for (const PlayerPitchStat& slot : slots) {
    if (!slot.isValid()) continue;
    ++count;
    for (int column = 0; column < 4; ++column) sums[column] += slot.pitchStat[column];
  }
  // If no slot holds a pitch, `count` is 0, but so is each sum, and the test avoids a division by
  // zero. Fractions are dropped: 50 and 61 give 111 / 2 = 55.
  for (int& sum : sums) sum = sum == 0 ? 0 : sum / count;
  return sums;
}

/// Adds to one value of a slot. If the slot holds no pitch, the new value replaces the old one instead.
void AddTo(PlayerPitchStat& slot, int column, int value) {
  slot.pitchStat[column] = (slot.isValid() ? slot.pitchStat[column] : 0) + value;
}

// Tests the single slot values, not their averages. A layer with 5 in one slot and -5 in another
// therefore has both a buff and a debuff. Slots without a pitch are tested too.
template <class Test>
bool HasValue(const StatUnit& layer, Test test) {
  return std::ranges::any_of(layer.stats, test) || std::ranges::any_of(layer.pitchStats, [&](const auto& slot) {
           return std::ranges::any_of(slot.pitchStat, test);
         });
}

}  // namespace

StatUnit& StatUnit::operator=(const StatUnit& other) {
  stats = other.stats;
  pitchStats = other.pitchStats;
  // The target keeps its own `onRefresh`, which is called here because its values have changed.
  OnRefresh();
  return *this;
}

StatUnit StatUnit::Build(const PlayerData& playerData) {
  PitchIDs pitchIDs;
  std::ranges::transform(playerData.pitchStat, pitchIDs.begin(), &PlayerPitchStat::pitchID);
  return Build(pitchIDs);
}

StatUnit StatUnit::Build(const PitchIDs& pitchIDs) {
  StatUnit layer;
  for (int slot = 0; slot < kPitchSlotCount; ++slot) layer.pitchStats[slot].pitchID = pitchIDs[slot];
  return layer;
}

int StatUnit::Get(PlayerAddStat type) const {
  if (!HasIndex(stats, type)) return -1;
  return IsPitchingStat(type) ? GetPitchStat(type) : stats[ToInt(type)];
}

int StatUnit::Get(PitchType pitchType, PlayerAddStat type) const {
  return GetPitch(pitchType) && IsPitchingStat(type) ? pitchStats[ToInt(pitchType)].pitchStat[ColumnOf(type)] : 0;
}

int StatUnit::Get(PitchType pitchType) const {
  return HasIndex(pitchStats, pitchType) ? pitchStats[ToInt(pitchType)].Average() : -1;
}

int StatUnit::Get(bool isPitcher) const {
  if (!isPitcher) return std::reduce(stats.begin() + ToInt(B_LContact), stats.end());
  auto averages = Averages(pitchStats);
  // Takes `stats` up to, but without, `P_Control`, which are stamina, recovery and spirits, and
  // adds the four averages. Each average is rounded before the sum is made.
  return std::reduce(stats.begin(), stats.begin() + ToInt(P_Control)) + std::reduce(averages.begin(), averages.end());
}

int StatUnit::GetPitchStat(PlayerAddStat type) const {
  return IsPitchingStat(type) ? Averages(pitchStats)[ColumnOf(type)] : 0;
}

bool StatUnit::GetPitch(PitchType pitchType) const {
  return HasIndex(pitchStats, pitchType) && pitchStats[ToInt(pitchType)].isValid();
}

bool StatUnit::IsExistBuffStat() const {
  return HasValue(*this, [](int value) { return value > 0; });
}

bool StatUnit::IsExistDebuffStat() const {
  return HasValue(*this, [](int value) { return value < 0; });
}

void StatUnit::Set(PlayerAddStat type, int value) {
  if (IsPitchingStat(type)) {
    // Also writes to slots without a pitch, though averages skip them.
    for (auto& slot : pitchStats) slot.pitchStat[ColumnOf(type)] = value;
  } else {
    At(stats, type) = value;
  }
  OnRefresh();
}

void StatUnit::Set(PitchType pitchType, PlayerAddStat type, int value) {
  if (IsPitchingStat(type)) At(pitchStats, pitchType).pitchStat[ColumnOf(type)] = value;
  OnRefresh();
}

void StatUnit::Set(int value) {
  // Goes through the stats one at a time, so a listener is called fourteen times.
  for (int stat = 0; stat < kStatCount; ++stat) Set(PlayerAddStat{stat}, value);
}

void StatUnit::Add(PlayerAddStat type, int value) {
  // An unknown stat changes nothing and does not call the listener.
  if (!HasIndex(stats, type)) return;
  if (IsPitchingStat(type)) {
    for (auto& slot : pitchStats) AddTo(slot, ColumnOf(type), value);
  } else {
    stats[ToInt(type)] += value;
  }
  OnRefresh();
}

void StatUnit::Add(PitchType pitchType, PlayerAddStat type, int value) {
  if (IsPitchingStat(type)) AddTo(At(pitchStats, pitchType), ColumnOf(type), value);
  OnRefresh();
}

void StatUnit::Add(int value) {
  for (int stat = 0; stat < kStatCount; ++stat) Add(PlayerAddStat{stat}, value);
}

void StatUnit::Add(const std::array<int, 7>& batter, const std::array<int, 3>& pitcher, const PitchSlots& pitches) {
  // The tables' order differs from that of `stats`, so each index is converted: `batter[3]` is the
  // batting eye and goes to `B_Eye`, the last stat.
  for (int i = 0; i < Count(batter); ++i) stats[ToInt(ConvertStatType(PlayerStatBatter{i}))] += batter[i];
  for (int i = 0; i < Count(pitcher); ++i) stats[ToInt(ConvertStatType(PlayerStatPitcher{i}))] += pitcher[i];
  for (int slot = 0; slot < kPitchSlotCount; ++slot) {
    // Columns need no conversion, as both sides use the same order. The ids in `pitches` are not
    // taken over.
    for (int column = 0; column < 4; ++column) AddTo(pitchStats[slot], column, pitches[slot].pitchStat[column]);
  }
  OnRefresh();
}

void StatUnit::Reset() {
  stats = {};
  for (auto& slot : pitchStats) slot.Reset();
  OnRefresh();
}

void StatUnit::PitchStatsSet(int index, const PlayerPitchStat& pitchStat) {
  // Replaces the whole slot, including its pitch id; an index out of range is ignored.
  if (HasIndex(pitchStats, index)) pitchStats[index] = pitchStat;
  OnRefresh();
}

void StatUnit::OnRefresh() const {
  // Calling an empty `std::function` would throw.
  if (onRefresh) onRefresh();
}
