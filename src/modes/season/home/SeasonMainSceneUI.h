#pragma once

#include "modes/season/home/SeasonMainScene.h"
#include "ui/screens/UIManager.h"

/// The tabs of the season's home screen, and the page of the chosen tab.
class SeasonMainSceneUI : public UIManager {
 public:
  void Init() override;
  void ActiveMainTab(SeasonMainScene::Page page, Callback<SeasonMainScene::Page> onChangePage);
  void ActiveMainInfoPage(SeasonMainScene::Mode mode);
  void ActiveMainRecordPage();
  /// Shows the missions; false, with no page shown, if they have not arrived yet.
  bool ActiveMainMissionPage();
  void RefreshMainInfo();

  SeasonHomeActions actions;

 private:
  enum Slot { MainTab, SeasonInfo, SeasonRecord, SeasonMission, Max };

  void HidePages();
};
