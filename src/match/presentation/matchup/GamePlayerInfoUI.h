#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GameApplySkillPlayerInfo;
class GamePlayerInfo;
class Label;

/// Pitcher and batter side by side, before the at-bat.
class GamePlayerInfoUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::PlayerStatusView; }
  void Apply() override;
  /// Says that the match is waiting for the opponent. Called when the user is ready in a live match against another
  /// user.
  void SetSkipText();

  Ref<GamePlayerInfo> pitcher, batter;
  Ref<GameApplySkillPlayerInfo> otherSkillPlayer;
  Ref<Label> label_Desc;
};
