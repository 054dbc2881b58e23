#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class MatchHitResultItem;
namespace Match {
class Player;
}

/// Announces the call on each pitch and play with a banner.
class MatchHitResultUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void OnTurnResult(Match::TurnResult result, Ref<Match::Player> player);
  /// The count that this play brings him to, where one is shown.
  static std::string GetRecord(const Match::Player& player, Match::TurnResult result);
  void Reset();

  std::vector<Ref<MatchHitResultItem>> item_Results;
  /// The marks of a swinging and of a called third strike.
  Ref<Object> object_PStrike, object_Looking;
};
