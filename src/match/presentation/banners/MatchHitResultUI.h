#pragma once

#include "match/core/GameSituationType.h"
#include "match/presentation/hosts/PlayScreen.h"

class Label;
class MatchHitResultItem;
namespace Match {
class Player;
}

/// Announces the call on each pitch and play with a banner. When the user only watches, it also tells what was pitched.
class MatchHitResultUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void OnTurnResult(Match::TurnResult result, Ref<Match::Player> player);
  void OnPlayNamed(Match::GameSituationType play);
  void TellPitch();
  /// The line under a call, such as how many home runs the player has now hit; empty for a call without such a line.
  static std::string GetRecord(const Match::Player& player, Match::TurnResult result);
  void Reset();

  std::vector<Ref<MatchHitResultItem>> item_Results;
  Ref<MatchHitResultItem> item_Play;
  Ref<Object> object_Pitch;
  Ref<Label> label_BallType, label_BallSpeed;
  /// The marks of a swinging and of a called third strike.
  Ref<Object> object_PStrike, object_Looking;
};
