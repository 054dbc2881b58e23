#pragma once

#include "league/VersusTypes.h"
#include "team/roster/LineupBoxSetInfo.h"

class BatterRecord;
class PitcherRecord;
class PlayerBase;

namespace LineupView {

/// What a read-only lineup says about one of its players.
struct IPlayerInfo {
  Ptr<PlayerBase> playerBase;
  std::string orderName;
  /// His batting average or earned run average.
  std::string record;
  float stamina = 1;
};

// Either record may be null.
IPlayerInfo BatterInfo(const Ptr<PlayerBase>& card, int index, const BatterRecord* record);
IPlayerInfo PitcherInfo(const Ptr<PlayerBase>& card, int index, const PitcherRecord* record, int starter);

namespace Utility {

inline ContentsType GetConvertByVersusMode(Versus::eModeType mode) {
  return mode == Versus::eModeType::Simulation ? ContentsType::VersusSimul : ContentsType::VersusAction;
}

inline std::string GetRegistSaveName(ContentsType type) { return std::string(NameOf(type)); }

}  // namespace Utility
}  // namespace LineupView
