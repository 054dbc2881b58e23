#pragma once

#include "match/core/ChangeData.h"
#include "match/core/TeamKeepData.h"
#include "match/core/loading/xRunnerData.h"

namespace Match {

class GameManager;
struct GameSituationInfo;

/// Collects what happens in a match until it is reported to the server. The mode, such as the season, supplies the
/// functions that send the reports (`hooks()`).
class GameKeeper {
 public:
  /// A function that sends one report and returns whether it was sent; without `send` it returns false.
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
  /// Reports the end of a half-inning; the match then waits for the server's answer.
  static bool OnSend_INGAME_INNING_CHANGE() { return isPauseInningChange = hooks().onSendInningChange(); }
  static bool IsPauseInningChange() { return isPauseInningChange; }
  static void UnPauseInningChange() { isPauseInningChange = false; }

  explicit GameKeeper(GameManager& gameMgr);
  /// Marks everything so far as reported.
  void Reset();
  /// Marks only the play-by-play as reported.
  void ResetSimul();
  /// Marks everything as reported, and removes the mode's functions from `hooks()`.
  void Clear();

  /// Null if neither team belongs to this user.
  TeamKeepData* GetTeam(int userID);
  TeamKeepData& userTeamData();
  void AddPitcherStamina(int userID, MatchId pitcher, int value);
  /// The entries of the play-by-play that have not been reported yet.
  std::span<const GameSituationInfo> situations() const;
  xRunnerData GetRunnerData(E_PLAYER_POSITION role) const;

  GameManager& gameMgr;
  TeamKeepData awayTeamData, homeTeamData;

 private:
  static inline bool isPauseInningChange = false;
  int situationIndex = 0;
};

}  // namespace Match
