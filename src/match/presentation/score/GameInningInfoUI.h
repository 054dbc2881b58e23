/*
 * Declares a lamp widget that is given its counts and keeps none, so balls and strikes can be
 * updated apart from the outs.
 */
#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"

namespace Match {
class GameInfo;
}

/// The lamps for balls, strikes and outs.
class GameInningInfoUI : public Component {
 public:
  void Describe(Fields& f) override { FIELDS(toggle_Balls, toggle_Strikes, toggle_Outs); }
  void Apply(const Match::GameInfo& info);
  void ApplyBallsStrikes(int bCount, int sCount);
  void ApplyOuts(int oCount);

 private:
  std::vector<Ref<Toggle>> toggle_Balls, toggle_Strikes, toggle_Outs;
};
