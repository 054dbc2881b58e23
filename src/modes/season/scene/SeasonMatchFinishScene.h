#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Ends a round, which is a day of the schedule: simulates the other clubs' games and reports them all. The results
/// count once the server accepts them.
class SeasonMatchFinishScene : public SeasonSubScene {
 public:
  explicit SeasonMatchFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::MatchFinish) {}
  void Enter() override;
  void Exit() override;
  bool OnBack() override { return true; }

 private:
  void ReportRound(bool isBreakTime);
};
