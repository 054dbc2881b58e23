#pragma once

#include "match/presentation/hosts/PlayScreen.h"

namespace Match {
class HRModeInfo;
struct HRDerbyPlayerEx;
}  // namespace Match

/// The base class of a homerun game's panels. By default they show during the at-bat, but not while a home run flies.
class HRModeScreen : public PlayScreen {
 protected:
  static const Match::HRModeInfo& hrInfo();
  static const Match::HRDerbyPlayerEx& userPlayer();
  static bool IsAtBat(StateType state);

  bool IsShownIn(StateType state) const override;
};
