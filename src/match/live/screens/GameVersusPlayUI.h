#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

/// The screens that only a live match has: the clock and the emoticons.
class GameVersusPlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, Timer, Emoticon, Max)

  void Describe(Fields& f) override { METHOD(OnSelectSound); }
  void Init() override;
  void OnSelectSound();

 private:
  bool IsShownIn(StateType state) const override {
    return state != StateType::PlayerStatusView && state <= StateType::GameExit;
  }
};
