#include "modes/season/awards/AwardUtility.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerEnums.h"
#include "match/simulation/records/BatterRecord.h"
#include "match/simulation/records/PitcherRecord.h"

namespace Season::Utility {
namespace {

int PositionNameID(PlayerPosition position) {
  return position == PlayerPosition::P ? 900021 : position == PlayerPosition::DH ? 900042 : 900041 + ToInt(position);
}

}  // namespace

bool IsRegulationsBats(const BatterRecord& record, int gameCount) {
  return gameCount * regulationsBats <= record.GetRecord(BatterRecord::Type::Bat);
}

bool IsRegulationsInning(const PitcherRecord& record, int gameCount) {
  return gameCount * regulationsOuts <= record.GetRecord(PitcherRecord::Type::Outs);
}

PlayerPosition GetAwardPosition(PlayerAwardType type) {
  if (!IsGoldenGlove(type)) return PlayerPosition::None;
  return type == PlayerAwardType::Golden_DH ? PlayerPosition::DH : PlayerPosition{ToInt(type)};
}

GroupKey GetAwardGroup(PlayerAwardType type) {
  switch (type) {
    case PlayerAwardType::Best_Pitcher:
      return GroupKey::Pitchers;
    case PlayerAwardType::Best_Batter:
      return GroupKey::Batters;
    case PlayerAwardType::Best_CP:
      return GroupKey::Closers;
    default:
      return GroupKey::All;
  }
}

std::string GetStringPlayerAwardTitle(PlayerAwardType type) {
  using Manage::Utility::GetString;
  switch (type) {
    case PlayerAwardType::Best_Pitcher:
      return GetString(911133);
    case PlayerAwardType::Best_Batter:
      return GetString(911134);
    case PlayerAwardType::Season_MVP:
    case PlayerAwardType::Series_MVP:
      return GetString(911111);
    case PlayerAwardType::Best_CP:
      return GetString(911213);
    default:
      return IsGoldenGlove(type) ? Format(GetString(911216), GetString(PositionNameID(GetAwardPosition(type)))) : "";
  }
}

}  // namespace Season::Utility
