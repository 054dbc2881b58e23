#pragma once

#include "modes/season/home/SeasonMainScene.h"
#include "ui/screens/UIManager.h"

/// The home's tabs and the page that they have chosen.
class SeasonMainSceneUI : public UIManager {
 public:
  void Init() override;
  void ActiveMainTab(SeasonMainScene::Page page, Callback<SeasonMainScene::Page> onChangePage);
  void ActiveMainInfoPage(SeasonMainScene::Mode mode);
  void ActiveMainRecordPage();
  /// False while the missions have not arrived; no page is shown then.
  bool ActiveMainMissionPage();
  void RefreshMainInfo();

  SeasonHomeActions actions;

 private:
  enum Slot { MainTab, SeasonInfo, SeasonRecord, SeasonMission, Max };

  void HidePages();
};
