/*
 * Declares a panel whose contents are set once, in `Init`; after that the state decides only
 * whether it is visible.
 */
#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/widgets/ModeTeamBlock.h"

/// Introduces the two teams and the park.
class MatchGameStartUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  bool IsShownIn(StateType state) const override;

  ModeTeamBlock ui_AwayTeam, ui_HomeTeam;
  Ref<Label> label_StadiumName;
};
