#pragma once

#include "match/core/ChangeData.h"
#include "match/core/MatchTypes.h"

GAME_ENUM(HRGameResult, int, Hit, Homerun, Combo, Crash, Cycling, BullsEye, PoleHit)

namespace Match {

/// The mark over a player who has slipped up, or who has to handle a bad throw.
GAME_ENUM(ErrorMark, int, Exclamation, Question)

/// The name of something that a match tells its screens, with the arguments that a listener takes.
template <class... Args>
struct EventKey {
  std::string_view name;
};

namespace UIEvent {

inline constexpr EventKey<> OnGameMessage{"OnGameMessage"}, OnRefreshFormShift{"OnRefreshFormShift"},
    OnAdjustOption{"OnAdjustOption"}, OnChangeSimulation{"OnChangeSimulation"},
    OnResizeStrikeZone{"OnResizeStrikeZone"}, OnGamePause{"OnGamePause"}, OnRefreshScoreBoard{"OnRefreshScoreBoard"},
    OnPitch{"OnPitch"}, OnShield{"OnShield"}, OnBurningStart{"OnBurningStart"};
inline constexpr EventKey<GameMode, PlayModuleType> OnGameEnd{"OnGameEnd"}, OnGameExit{"OnGameExit"};
inline constexpr EventKey<const ChangeList&> OnPlayerChange{"OnPlayerChange"};
/// The player may be empty.
inline constexpr EventKey<TurnResult, Ref<Player>> OnTurnResult{"OnTurnResult"};
/// The last tells that the player is not the pitcher.
inline constexpr EventKey<Ref<Player>, ErrorMark, bool> OnShowError{"OnShowError"};
/// The emoticon, and whether the batting team sent it.
inline constexpr EventKey<int, bool> OnShowEmoticon{"OnShowEmoticon"};
inline constexpr EventKey<int> OnSpecialBall{"OnSpecialBall"}, OnStartTime{"OnStartTime"};
/// Left, centre, right.
inline constexpr EventKey<bool, bool, bool> OnBullsEye{"OnBullsEye"}, OnStadiumHR{"OnStadiumHR"};
/// With value, sub-value and rate.
inline constexpr EventKey<HRGameResult, int, int, int> OnHRHitResult{"OnHRHitResult"};

}  // namespace UIEvent

/// Who listens to which event. A listener that is destroyed falls silent by itself.
class UIDelegaters {
 public:
  /// Only the first listener of an event stays.
  template <class Owner, class Call, class... Args>
  void Add(EventKey<Args...> key, Owner* owner, Call call) {
    if (Listeners(key).empty()) Attach(key, owner, call);
  }
  /// Each owner listens once.
  template <class Owner, class Call, class... Args>
  void Attach(EventKey<Args...> key, Owner* owner, Call call) {
    Listeners(key).Remove(*owner);
    Listeners(key).Add({owner, call});
  }
  template <class... Args>
  void Remove(EventKey<Args...> key) {
    dicDelegates.erase(key.name);
  }
  template <class... Args>
  void Execute(EventKey<Args...> key, std::type_identity_t<Args>... args) const {
    auto entry = dicDelegates.find(key.name);
    if (entry != dicDelegates.end()) std::any_cast<const CallbackList<Args...>&>(entry->second)(args...);
  }
  void Clear() { dicDelegates.clear(); }

 private:
  template <class... Args>
  CallbackList<Args...>& Listeners(EventKey<Args...> key) {
    std::any& list = dicDelegates.try_emplace(key.name, CallbackList<Args...>()).first->second;
    return std::any_cast<CallbackList<Args...>&>(list);
  }

  std::map<std::string_view, std::any> dicDelegates;
};

}  // namespace Match
