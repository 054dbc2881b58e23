#include "cards/utility/StatUtility.h"

#include "app/text/TextUtility.h"
#include "cards/CardStatus.h"

namespace Manage::Utility {
namespace {

using GrowStat = MyPlayerGrowPlayerStatUI::PlayerStat;

constexpr int kContactName = 929065;

struct Stat {
  AddStatType type;
  GrowStat grow;
  int name;
};

/// In the order of `PlayerAddStat`.
constexpr Stat kStats[kStatCount] = {
    {AddStatType::P_Stamina, GrowStat::P_Stamina, 900004},  {AddStatType::P_Recovery, GrowStat::P_Recovery, 900006},
    {AddStatType::P_Spirits, GrowStat::P_Spirits, 900005},  {AddStatType::P_Control, GrowStat::P_Control, 900001},
    {AddStatType::P_Speed, GrowStat::P_Speed, 900003},      {AddStatType::P_Movement, GrowStat::P_Movement, 900002},
    {AddStatType::P_Power, GrowStat::P_Power, 900000},      {AddStatType::B_Contact, GrowStat::B_LContact, 900008},
    {AddStatType::B_Contact, GrowStat::B_RContact, 900007}, {AddStatType::B_Power, GrowStat::B_Power, 900009},
    {AddStatType::C_Throw, GrowStat::B_Throw, 900013},      {AddStatType::C_Speed, GrowStat::B_Speed, 900011},
    {AddStatType::C_Defense, GrowStat::B_Defense, 900012},  {AddStatType::B_BattingEye, GrowStat::B_Eye, 900010}};

/// `Max` when no stat has the value.
template <class Value>
PlayerAddStat FindStat(Value Stat::* field, Value value) {
  return static_cast<PlayerAddStat>(std::ranges::find(kStats, value, field) - kStats);
}

}  // namespace

std::string GetStatName(UnitEnum::PlayerStat stat) {
  return stat > UnitEnum::PlayerStat::None && stat < UnitEnum::PlayerStat::Max ? GetString(899999 + ToInt(stat)) : "";
}

std::string GetStatName(GrowStat stat) { return GetAddStatName(FindStat(&Stat::grow, stat)); }

std::string GetAddStatName(PlayerAddStat stat) {
  return HasIndex(kStats, stat) ? GetString(kStats[ToInt(stat)].name) : "";
}

std::string GetAddStatName(AddStatType type) {
  constexpr StringId kAllPitching{900014}, kAllBatting{900015}, kAllStats{900016};
  switch (type) {
    case AddStatType::B_Contact:
      return GetString(kContactName);
    case AddStatType::P_AllStat:
      return GetString(kAllPitching);
    case AddStatType::B_AllStat:
      return GetString(kAllBatting);
    case AddStatType::AllStat:
      return GetString(kAllStats);
    default:
      return GetAddStatName(GetPlayerAddState(type));
  }
}

std::string GetRecordName(UnitEnum::PlayerRecord record) {
  using enum UnitEnum::PlayerRecord;
  static constexpr std::pair<UnitEnum::PlayerRecord, int> kNames[] = {
      {B_Game, 900100},     {B_Bat, 900101},          {B_SacrificeHit, 900102}, {B_Hit1, 900103},
      {B_Hit2, 900104},     {B_Hit3, 900105},         {B_Homerun, 900106},      {B_RBI, 900107},
      {B_Runs, 900108},     {B_StrikeOut, 900109},    {B_Balls, 900110},        {B_BallD, 900111},
      {B_StealTry, 900112}, {B_StealSuccess, 900112}, {B_AB, 900113},           {B_HIT, 900114},
      {B_AVG, 900115},      {B_OBP, 900116},          {B_SLG, 900117},          {B_OPS, 900118},
      {P_Game, 900100},     {P_Outs, 900119},         {P_Win, 900121},          {P_Lose, 900123},
      {P_Save, 900124},     {P_SacrificeHit, 900125}, {P_PHit, 900126},         {P_PHomerun, 900127},
      {P_PRuns, 900128},    {P_PStrikeOut, 900129},   {P_Balls, 900110},        {P_BallD, 900111},
      {P_QS, 900130},       {P_CG, 900131},           {P_SHO, 900132},          {P_Inning, 900133},
      {P_BSD, 900134},      {P_ERA, 900135},          {P_OBA, 900136},          {P_WHIP, 900137},
      {P_Hold, 900147}};
  auto* name = FindIf(kNames, [&](const auto& entry) { return entry.first == record; });
  return name ? GetString(name->second) : "";
}

AddStatType GetAddStatType(PlayerAddStat stat) {
  return HasIndex(kStats, stat) ? kStats[ToInt(stat)].type : AddStatType::None;
}

PlayerAddStat GetPlayerAddState(AddStatType type) { return FindStat(&Stat::type, type); }

std::string GetStatDescByRow(std::span<const AddStatData> lstStatData, std::span<const AddStatData> lstBonusStat,
                             int count, int defaultStrID, int bounusStrID) {
  int valid = std::ranges::count_if(lstStatData, &AddStatData::isValid);
  int line = 1, shown = 0;
  std::string text;
  for (const AddStatData& stat : lstStatData) {
    if (!stat.isValid()) continue;
    if (line < count && valid >= count && shown >= valid - valid / count) text += '\n', ++line;
    ++shown;

    int extra = 0;
    for (const AddStatData& bonus : lstBonusStat) {
      if (bonus.statType == stat.statType) extra = bonus.statValue;
    }
    text +=
        GetStringFormat(extra > 0 ? bounusStrID : defaultStrID, GetAddStatName(stat.statType), stat.statValue, extra);
  }
  return text;
}

std::string GetStatDesc(std::span<const int> addStat) {
  std::string pitcher, batter;
  for (int index = 0; index < std::min(Count(addStat), kStatCount); ++index) {
    auto stat = static_cast<PlayerAddStat>(index);
    // The two contacts rise together and are shown as one.
    if (addStat[index] < 1 || stat == PlayerAddStat::B_RContact) continue;
    (stat < PlayerAddStat::B_LContact ? pitcher : batter) +=
        Format("{0}+{1}   ", GetAddStatName(GetAddStatType(stat)), addStat[index]);
  }
  return pitcher + (pitcher.empty() || batter.empty() ? "" : "\n") + batter;
}

}  // namespace Manage::Utility
