#pragma once

#include "modes/season/scene/SeasonSubScene.h"

namespace Match {
struct HRDerbyRound;
}

/// The quick home run derby: the matches of the user's batter are simulated like all others, and reported one by one.
class SeasonHRDerbySimulScene : public SeasonSubScene {
 public:
  explicit SeasonHRDerbySimulScene(SeasonScene& root) : SeasonSubScene(root, Type::HRDerbySimul) {}

  void Enter() override;
  void Execute() override;
  void Exit() override { playRound = nullptr; }
  bool OnBack() override { return true; }

 private:
  // False when the derby cannot go on.
  bool ApplyPlayRound();
  bool ApplyPlayResult();
  void Finish();

  Ptr<Match::HRDerbyRound> playRound;
};
