#pragma once

#include "league/MatchTypes.h"
#include "match/core/ChangeData.h"

GAME_ENUM(HRGameResult, int, Hit, Homerun, Combo, Crash, Cycling, BullsEye, PoleHit)

namespace Match {

/// The mark over a player: an exclamation mark after his error, a question mark if he has to handle a bad throw.
GAME_ENUM(ErrorMark, int, Exclamation, Question)

/// The name of an event that a match reports to its screens, with the types of its arguments.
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
/// Arguments: the result, and the player whom it is about, or null.
inline constexpr EventKey<TurnResult, Ref<Player>> OnTurnResult{"OnTurnResult"};
/// Arguments: the player, his mark, and whether he is a fielder other than the pitcher.
inline constexpr EventKey<Ref<Player>, ErrorMark, bool> OnShowError{"OnShowError"};
/// Arguments: the emoticon, and whether the batting team sent it.
inline constexpr EventKey<int, bool> OnShowEmoticon{"OnShowEmoticon"};
inline constexpr EventKey<int> OnSpecialBall{"OnSpecialBall"}, OnStartTime{"OnStartTime"};
/// Arguments: left, centre and right field. `OnBullsEye` says where a home run earns a bonus, `OnStadiumHR` which marks
/// are lit in the stadium.
inline constexpr EventKey<bool, bool, bool> OnBullsEye{"OnBullsEye"}, OnStadiumHR{"OnStadiumHR"};
/// Reports what a ball has earned in the home run race. Arguments: the kind of result, its points, the home runs in a
/// row after the first, and the factor for a home run's points. An argument that does not apply is 0.
inline constexpr EventKey<HRGameResult, int, int, int> OnHRHitResult{"OnHRHitResult"};

}  // namespace UIEvent

/// The screens' callbacks for each event. One whose owner is destroyed is no longer called.
class UIDelegaters {
 public:
  /// Adds the first listener of an event; any further one is ignored.
  template <class Owner, class Call, class... Args>
  void Add(EventKey<Args...> key, Owner* owner, Call call) {
    if (Listeners(key).empty()) Attach(key, owner, call);
  }
  /// Adds a listener; it replaces an earlier one of the same owner.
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
