/*
 * Adds card bonuses to stats and takes them off again. `StatsOf` expands a kind into single stats,
 * `Check` rejects and logs what cannot be used, and `Change` writes to a layer with a plus or
 * minus sign. `ApplyToPlayer` follows the same steps on plain stat values. `AllStats` needs the
 * player's role, so it goes through the versions with `isPitcher`.
 */
#include "cards/AddStatData.h"

#include "app/helpers/Debug.h"
#include "cards/StatUnit.h"

namespace {

std::span<const PlayerAddStat> StatsOf(AddStatType type) {
  using enum PlayerAddStat;
  // Each stat in a group gets the full value: a `B_Contact` bonus of 5 adds 5 to `B_LContact` and
  // 5 to `B_RContact`. `P_AllStat` does not include `P_Stamina`, which only its own kind raises.
  // The map is static because the returned span points into it.
  static const Map<AddStatType, std::vector<PlayerAddStat>> groups = {
      {AddStatType::B_Contact, {B_LContact, B_RContact}},
      {AddStatType::B_Power, {B_Power}},
      {AddStatType::B_BattingEye, {B_Eye}},
      {AddStatType::C_Speed, {B_Speed}},
      {AddStatType::C_Defense, {B_Defense}},
      {AddStatType::C_Throw, {B_Throw}},
      {AddStatType::P_Control, {P_Control}},
      {AddStatType::P_Movement, {P_Movement}},
      {AddStatType::P_Power, {P_Power}},
      {AddStatType::P_Speed, {P_Speed}},
      {AddStatType::P_Stamina, {P_Stamina}},
      {AddStatType::P_Spirits, {P_Spirits}},
      {AddStatType::P_Recovery, {P_Recovery}},
      {AddStatType::B_AllStat, {B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw}},
      {AddStatType::P_AllStat, {P_Control, P_Movement, P_Power, P_Speed, P_Spirits, P_Recovery}},
  };
  const auto* stats = groups.Find(type);
  // A kind without an entry, such as `AllStats`, gives an empty span, which the callers treat as
  // not handled.
  return stats ? *stats : std::span<const PlayerAddStat>();
}

AddStatType GroupOfRole(AddStatType type, bool isPitcher) {
  // `None` has no stats, so `Change` refuses every other kind here. This keeps a normal bonus from
  // being counted twice when both versions of `Apply` are called.
  if (type != AddStatType::AllStats) return AddStatType::None;
  return isPitcher ? AddStatType::P_AllStat : AddStatType::B_AllStat;
}

// Logs at most one error, with invalid data taking precedence over an unhandled kind.
bool Check(const AddStatData& bonus, const char* operation, bool isHandled) {
  if (!bonus.isValid()) {
    Debug::LogErrorFormat("[{0}] {1}.{2} isn't valid", operation, bonus.statType, bonus.statValue);
  } else if (!isHandled) {
    Debug::LogErrorFormat("[{0}] {1},{2} is error", operation, bonus.statType, bonus.statValue);
  }
  return bonus.isValid() && isHandled;
}

bool Change(const AddStatData& bonus, const char* operation, AddStatType group, StatUnit& layer, int sign) {
  auto stats = StatsOf(group);
  // The check comes before the first write, so a refused bonus leaves the layer untouched.
  if (!Check(bonus, operation, !stats.empty())) return false;
  for (PlayerAddStat stat : stats) layer.Add(stat, sign * bonus.statValue);
  return true;
}

}  // namespace

bool AddStatData::Apply(StatUnit& stat) const { return Change(*this, "AddStat", statType, stat, 1); }

bool AddStatData::Apply(StatUnit& stat, bool isPitcher) const {
  return Change(*this, "AddStat", GroupOfRole(statType, isPitcher), stat, 1);
}

bool AddStatData::MinusApply(StatUnit& stat) const {
  // A valid `AllStats` bonus counts as success here although nothing changes; the version with
  // `isPitcher` takes it off. `Apply` without a role returns false for the same bonus.
  if (statType == AddStatType::AllStats) return Check(*this, "MinusStat", true);
  return Change(*this, "MinusStat", statType, stat, -1);
}

bool AddStatData::MinusApply(StatUnit& stat, bool isPitcher) const {
  return Change(*this, "MinusAllStat", GroupOfRole(statType, isPitcher), stat, -1);
}

bool AddStatData::ApplyToPlayer(StatValues& addStat) const {
  auto stats = StatsOf(statType);
  if (!Check(*this, "AddStat", !stats.empty())) return false;
  for (PlayerAddStat stat : stats) At(addStat, stat) += statValue;
  return true;
}

bool AddStatData::Add(const AddStatData& addStat) {
  // This bonus must already be valid, so an empty one cannot serve as the start of a sum. A value
  // of 3 merged with 4 of the same kind becomes 7.
  if (!Check(*this, "AddStat", addStat.statType == statType)) return false;
  statValue += addStat.statValue;
  return true;
}

std::string AddStatData::ToString() const { return isValid() ? Format("[{0}] +{1}", statType, statValue) : "-"; }
