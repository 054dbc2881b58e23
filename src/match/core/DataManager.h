#pragma once

#include "match/core/SetInfo.h"

namespace Match {

class GameLoader;
class GameMission;
class GameModeInfo;
class GameResult;
class GameReward;
class HRDerby;
class TeamInfo;
class TeamManager;

/// What a mode sets up before its match starts, and what the match leaves for the mode.
class DataManager {
 public:
  explicit DataManager(GameMode gameMode);

  /// Makes room for a new match; how the user takes part, and the play module, stay as they were.
  void Initialize();
  void Destroy();

  PlayModuleType GetDefaultModuleType() const;
  /// A match that opens with a half that the user has passed on opens as a relay.
  void AdjustPlayType();
  bool ApplyGameLoader(Ptr<GameLoader> loader);
  void SetPlayStyle(PlayPart style) { setInfo.playStyle = style; }
  void SetPassInning(int inning) { setInfo.passInning = std::clamp(inning, 0, kRegulationInnings); }

  int gameNo() const { return setInfo.gameNo; }
  PlayPart playStyle() const { return setInfo.playStyle; }
  int passInning() const { return setInfo.passInning; }
  bool isWithDH() const { return setInfo.isWithDH; }
  bool isAllStar() const { return setInfo.isAllStar; }
  int awayTeamID() const;
  int homeTeamID() const;
  Ptr<TeamInfo> userTeamInfo() const;
  bool isQuickPlay() const { return playQuick && playType == PlayType::Relay; }
  bool isContinuGame() const;
  /// Empty when the mode's captions are of another kind.
  template <class T>
  Ptr<T> GetGameModeInfo() const {
    return gameModeInfo.As<T>();
  }

  const GameMode gameMode;
  /// Resumes a match in progress, or only brings the players' season records.
  Ptr<GameLoader> gameLoader;
  PlayType playType = PlayType::Play;
  bool playQuick = false;
  int playCount = 0, playRoster = 1;
  PlayModuleType moduleType;
  SetInfo setInfo;
  // Never empty.
  Ptr<TeamManager> teamMgr;
  Ptr<GameResult> gameResult;
  Ptr<GameReward> gameReward;
  Ptr<GameMission> gameMission;
  // Handed in by the mode.
  Ptr<HRDerby> hrDerby;
  Ptr<GameModeInfo> gameModeInfo;
  bool isPanelty = false, isClubWarMatch = false;

 private:
  void ForgetMatch();
};

}  // namespace Match
