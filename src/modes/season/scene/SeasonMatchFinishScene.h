#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Closes a round: plays the other clubs' games and reports them all. The round is booked when the server has taken it.
class SeasonMatchFinishScene : public SeasonSubScene {
 public:
  explicit SeasonMatchFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::MatchFinish) {}
  void Enter() override;
  void Exit() override;
  bool OnBack() override { return true; }

 private:
  void ReportRound(bool isBreakTime);
};
