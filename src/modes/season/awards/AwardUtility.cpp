/*
 * Decides whether a player has played enough to qualify, and maps an award to its position, its
 * group of candidates and its title. Golden gloves go by position and the other awards by group,
 * so callers ask `IsGoldenGlove` first.
 */
#include "modes/season/awards/AwardUtility.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerEnums.h"
#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"

namespace Season::Utility {
namespace {

// The names' ids follow the values of the enum, so a position with value 2 gives 900043. P and DH
// lie outside that row and have ids of their own.
int PositionNameID(PlayerPosition position) {
  constexpr int kPitcher = 900021, kDesignatedHitter = 900042;
  return position == PlayerPosition::P    ? kPitcher
         : position == PlayerPosition::DH ? kDesignatedHitter
                                          : 900041 + ToInt(position);
}

}  // namespace

// The limit is not rounded: after 7 games it is 21.7, so 22 plate appearances qualify and 21 do
// not. Before the first game it is 0.
bool IsRegulationsBats(const BatterRecord& record, int gameCount) {
  return gameCount * regulationsBats <= record.GetRecord(BatterRecord::Type::Bat);
}

bool IsRegulationsInning(const PitcherRecord& record, int gameCount) {
  return gameCount * regulationsOuts <= record.GetRecord(PitcherRecord::Type::Outs);
}

PlayerPosition GetAwardPosition(PlayerAwardType type) {
  if (!IsGoldenGlove(type)) return PlayerPosition::None;
  // The cast relies on the golden gloves from `Golden_P` to `Golden_RF` having the same values as
  // their positions; reordering either enum breaks it.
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
  constexpr StringId kBestPitcher{911133}, kBestBatter{911134}, kMvp{911111}, kBestCloser{911213}, kGoldenGlove{911216};
  using Manage::Utility::GetString;
  switch (type) {
    case PlayerAwardType::Best_Pitcher:
      return GetString(kBestPitcher);
    case PlayerAwardType::Best_Batter:
      return GetString(kBestBatter);
    case PlayerAwardType::Season_MVP:
    case PlayerAwardType::Series_MVP:
      return GetString(kMvp);
    case PlayerAwardType::Best_CP:
      return GetString(kBestCloser);
    default:
      // The position's name is inserted into the golden glove's title. `None` and `MaxType` get an
      // empty title.
      return IsGoldenGlove(type) ? Format(GetString(kGoldenGlove), GetString(PositionNameID(GetAwardPosition(type))))
                                 : "";
  }
}

}  // namespace Season::Utility
