#pragma once

#include "league/PlayType.h"
#include "league/VersusTypes.h"

/// The user's choices for the next match of one mode; only the roster is kept on the device.
struct VersusSetInfo {
  VersusSetInfo(Versus::eModeType modeType, Versus::eInningType innType, Match::GameRule ruleType);

  void RegLoad();
  void SetPlayRoster(int roster);

  // The choices in the form that messages carry.
  uint8_t btVersusType() const;
  void SetVersusType(uint8_t versusType);
  uint8_t btMatchInning() const { return ToInt(inningType); }
  uint8_t btActionType() const { return ToInt(ruleType); }
  uint8_t btRosterNum() const { return playRoster; }
  bool IsOpenMatch() const { return !isRoomLock; }

  Versus::eModeType modeType;
  Versus::eInningType inningType;
  Match::PlayType playType;
  Match::GameRule ruleType;
  int playRoster;
  bool isRoomLock = false;
  /// 0 for the home team's own ballpark.
  int stadiumID = 0;
  /// 1 once the guest of the room is ready.
  uint8_t IsReady = 0;
  /// True if an advert pays for the match in place of a ticket.
  bool isAD = false;
};
