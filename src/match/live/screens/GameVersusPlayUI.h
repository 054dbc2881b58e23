#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

/// The screens that only a live match has: the clock and the emoticons.
class GameVersusPlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, Timer, Emoticon, Max)

  void Init() override;

 private:
  bool IsShownIn(StateType state) const override {
    return state != StateType::PlayerStatusView && state <= StateType::GameExit;
  }
};
