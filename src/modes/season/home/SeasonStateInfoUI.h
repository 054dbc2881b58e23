#pragma once

#include "modes/season/home/SeasonMainScene.h"
#include "ui/screens/UIManager.h"

/// Has a panel for each thing that can come next in the season, such as a game or a day off, and shows the one that is
/// due. Each panel carries the start button, whose event is `OnMatchStart`.
class SeasonStateInfoUI : public UIManager {
 public:
  /// The base class of the panels.
  class IAction : public UIBase {
   public:
    virtual void Apply() = 0;
    /// Called after the user's team has changed.
    virtual void Refresh() {}
  };

  void Init() override;
  void Apply(SeasonMainScene::Mode mode);
  void Refresh();

 private:
  enum Slot { MatchWaiting, MatchPlaying, HomerunDerby, AllStarGame, BreakTime, SeasonResult, Max };

  static Slot PanelOf(SeasonMainScene::Mode mode);
};
