#pragma once

#include "modes/season/home/SeasonMainScene.h"
#include "ui/screens/UIBase.h"

class SeasonEventNoticeUI;
class SeasonProgressInfoUI;
class SeasonStateInfoUI;

/// The first page of the season's home screen. On the left it shows how the season stands, and on the right what comes
/// next, such as a game or a day off.
class SeasonMainInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(SeasonMainScene::Mode mode, const SeasonHomeActions& homeActions);
  void Refresh();

 private:
  void OnMatchStart();
  void OnSeasonProgressInfo();
  void OnSeasonActionPoint();
  void OnSeasonInit();
  void OnSeasonAwardBox();

  Ref<SeasonProgressInfoUI> uiProgressInfo;
  Ref<SeasonStateInfoUI> uiStateInfo;
  Ref<SeasonEventNoticeUI> uiEvent;
  SeasonHomeActions actions;
};
