#pragma once

#include "app/helpers/ExpireTimer.h"

namespace Net {

struct VersusLobbyInfo {
  bool isActionPlaying() const { return btActionPlaying != 0; }
  bool isSimulPlaying() const { return btSimulPlaying != 0; }

  ExpireTimer expireTime;
  int actionRanking = 0, simulRanking = 0, nActionRankPoint = 0, nSimulRankPoint = 0;
  uint8_t btActionPlaying = 0, btSimulPlaying = 0, isActionEvent = 0, isSimulEvent = 0;
};

struct HomerunLobbyInfo {
  ExpireTimer expireTime;
  int nRank = 0, nPoint = 0;
  uint8_t isEvent = 0;
};

struct TurnVersusLobbyInfo {
  ExpireTimer expireTime;
  int nActivePoint = 0;
  uint8_t btTurnCount = 0, isEvent = 0;
};

struct ChallengeLobbyInfo {
  int playableCount = 0, clearableCount = 0;
};

/// What the lobby of the game modes shows about each of them.
struct GameModeLobbyInfo {
  VersusLobbyInfo versusInfo;
  HomerunLobbyInfo homerunInfo;
  TurnVersusLobbyInfo turnVersusInfo;
  ChallengeLobbyInfo challengeInfo;
};

}  // namespace Net
