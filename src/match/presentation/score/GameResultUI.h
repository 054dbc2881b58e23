#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/widgets/ModeTeamBlock.h"

/// The final score, over the field.
class GameResultUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  /// 1 if the user has won, -1 if the user has lost; 0 for a draw, and for a match between others.
  static int JudgeWinner();

 private:
  struct TeamScore : ModeTeamBlock {
    void Describe(Fields& f);
    void Apply(const Match::Team& team, int score, bool bLose) const;
    void SetLose() const;

    Ref<Label> label_Score;
  };

  bool IsShownIn(StateType state) const override;
  void Apply() override;

  TeamScore awayTeam, homeTeam;
  Ref<Label> label_StadiumName;
  Ref<Sprite> sprite_Win, sprite_Lose, sprite_Draw;
};
