#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

/// The screens that frame every match, from its introduction to its result.
class MatchGamePlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, GameStart, OffenceLineup, DefenceLineup, GameResult, StartWait, Wait, NameCard, Bottom, Max)

  void Init() override;

 private:
  bool IsShownIn(StateType state) const override { return state <= StateType::GameExit; }
};
