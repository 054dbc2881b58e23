#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/PlayerEnums.h"

/// A player whom a scout has found.
struct ScouterPlayer {
  /// The player's number in the report, from 1.
  uint8_t btPlayerIndex = 0;
  int nPlayerID = 0;
  uint8_t btEnchantValue = 1, btRankValue = 0;
  /// `None` if the server has not told it.
  PlayStyle btPlayStyle = PlayStyle::None;
  /// The player's price in gold.
  int64_t scoutCost = 0;
  bool IsScoutComplete = false;
};

/// A scout who is out. Until his time is over, the user can recruit one of the players whom he has found.
struct Scouter {
  /// 0 when his time is over.
  int secondsLeft() const { return std::max(0, TruncToInt(std::ceil(expireTimer.totalSeconds()))); }
  /// The time left, like "59:07".
  std::string timeText() const;

  uint8_t btScoutKind = 0;
  ExpireTimer expireTimer;
  /// True if his time is over and the server has been told.
  bool isReleased = false;
  /// The players in his report; empty until the server has sent it.
  std::vector<ScouterPlayer> lstPlayerData;
};

/// The offer to watch an advert instead of paying for a scout to be sent out.
struct ScoutFreeADEvent {
  /// True if the user can take the offer now.
  bool isReward() const { return isFreeEvent && eventRemainTime.isExpire(); }

  bool isFreeEvent = false;
  /// Runs until the user can take the offer.
  ExpireTimer eventRemainTime;
};

struct ScoutEventInfo {
  // The discounts, in percent, on sending a scout and on the options that narrow his search.
  uint8_t scoutDispatchSalePer = 0, scoutOptionSalePer = 0;
  /// The offer for each scout, by kind.
  std::array<ScoutFreeADEvent, 4> lstFreeADEvent{};
};
