#pragma once

#include "match/core/ChangeData.h"
#include "match/core/TeamKeepData.h"
#include "match/core/loading/xRunnerData.h"

namespace Match {

class GameManager;
struct GameSituationInfo;

/// Keeps what a mode's server has not been told yet, and the hooks through which the match tells it.
class GameKeeper {
 public:
  /// Sends one report and says whether it went out; false while no mode has bound it.
  template <class... Args>
  struct Hook {
    bool operator()(Args... args) const { return send && send(args...); }
    std::function<bool(Args...)> send;
  };

  struct Hooks {
    Hook<> onSendTurnEnd, onSendGameEnd, onSendInningChange, onSendHrDerbyMatchStart, onSendHrDerbyMatchEnd;
    Hook<bool /*isAway*/, const ChangeList&> onSendPlayerChange;
    Hook<PlayType> onSendPlayType;
    Hook<int /*remainSecond*/, int /*concentrate*/> onSendHrDerbyThrow;
    Hook<bool /*isHome*/, int /*remainSecond*/, int /*concentrate*/, float /*distance*/, int /*homerunCount*/>
        onSendHrDerbyHitResult;
    Hook<int /*point*/, bool /*isHomerun*/, int /*combo*/, int /*distance*/> onSendHrModeData;
  };
  static Hooks& hooks();

  static bool OnSend_INGAME_TURNEND() { return hooks().onSendTurnEnd(); }
  static bool OnSend_INGAME_GAMEEND() { return hooks().onSendGameEnd(); }
  static bool OnSend_INGAME_PLAYTYPE(PlayType type) { return hooks().onSendPlayType(type); }
  static bool OnSend_INGAME_PLAYER_CHANGE(bool isAway, const ChangeList& changeList) {
    return hooks().onSendPlayerChange(isAway, changeList);
  }
  /// The match then waits for the answer.
  static bool OnSend_INGAME_INNING_CHANGE() { return isPauseInningChange = hooks().onSendInningChange(); }
  static bool IsPauseInningChange() { return isPauseInningChange; }
  static void UnPauseInningChange() { isPauseInningChange = false; }

  explicit GameKeeper(GameManager& gameMgr);
  /// Everything so far has been reported.
  void Reset();
  /// The same for the play-by-play alone.
  void ResetSimul();
  /// Also unbinds the hooks.
  void Clear();

  /// Null for a user code of neither side.
  TeamKeepData* GetTeam(int userID);
  TeamKeepData& userTeamData();
  void AddPitcherStamina(int userID, MatchId pitcher, int value);
  /// What is new in the play-by-play.
  std::span<const GameSituationInfo> situations() const;
  xRunnerData GetRunnerData(E_PLAYER_POSITION role) const;

  GameManager& gameMgr;
  TeamKeepData awayTeamData, homeTeamData;

 private:
  static inline bool isPauseInningChange = false;
  int situationIndex = 0;
};

}  // namespace Match
