#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/PlayerEnums.h"

/// A player whom a scout has found.
struct ScouterPlayer {
  /// His number in the report, from 1.
  uint8_t btPlayerIndex = 0;
  int nPlayerID = 0;
  uint8_t btEnchantValue = 1, btRankValue = 0;
  /// None when the server has not named it.
  PlayStyle btPlayStyle = PlayStyle::None;
  /// In gold.
  int64_t scoutCost = 0;
  bool IsScoutComplete = false;
};

/// A scout who is out, for as long as his players wait.
struct Scouter {
  /// 0 once his time is over.
  int secondsLeft() const { return std::max(0, TruncToInt(std::ceil(expireTimer.totalSeconds()))); }
  /// "59:07"
  std::string timeText() const;

  uint8_t btScoutKind = 0;
  ExpireTimer expireTimer;
  /// His time was over, and the server has been told.
  bool isReleased = false;
  /// Empty until his report has been read.
  std::vector<ScouterPlayer> lstPlayerData;
};

/// The chance to send a scout out for an advert.
struct ScoutFreeADEvent {
  /// It can be taken now.
  bool isReward() const { return eventRemainTime < 1; }

  bool isFreeEvent = false;
  /// Seconds, as the server last told them.
  int eventRemainTime = 1;
};

struct ScoutEventInfo {
  // In percent.
  uint8_t scoutDispatchSalePer = 0, scoutOptionSalePer = 0;
  /// By kind.
  std::array<ScoutFreeADEvent, 4> lstFreeADEvent{};
};
