#include "modes/season/home/SeasonMainSceneUI.h"

#include "engine/layout/Template.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/home/SeasonMainInfoUI.h"
#include "modes/season/home/SeasonMainTabUI.h"
#include "modes/season/missions/SeasonMainMissionUI.h"
#include "modes/season/records/SeasonMainRecordUI.h"

TEMPLATE("Season/SeasonMainSceneUI", SeasonMainSceneUI)

void SeasonMainSceneUI::Init() {
  NewBases(Max);
  UIManager::Init();
}

void SeasonMainSceneUI::HidePages() {
  for (Slot page : {SeasonInfo, SeasonRecord, SeasonMission}) Inactive(page);
}

void SeasonMainSceneUI::ActiveMainTab(SeasonMainScene::Page page, Callback<SeasonMainScene::Page> onChangePage) {
  Ref<SeasonMainTabUI> tabs = Active<SeasonMainTabUI>(MainTab, "Season/SeasonMainTabUI");
  tabs->onChangePage = std::move(onChangePage);
  tabs->ActivePage(page);
}

void SeasonMainSceneUI::ActiveMainInfoPage(SeasonMainScene::Mode mode) {
  HidePages();
  Active<SeasonMainInfoUI>(SeasonInfo, "Season/SeasonMainInfoUI")->Apply(mode, actions);
}

void SeasonMainSceneUI::ActiveMainRecordPage() {
  HidePages();
  Active<SeasonMainRecordUI>(SeasonRecord, "Season/SeasonMainRecordUI")->Apply();
}

bool SeasonMainSceneUI::ActiveMainMissionPage() {
  HidePages();
  if (!SeasonManager::Inst().missionMgr.isValid()) return false;
  Active<SeasonMainMissionUI>(SeasonMission, "Season/SeasonMainMissionUI")->Apply();
  return true;
}

void SeasonMainSceneUI::RefreshMainInfo() {
  if (Ref<SeasonMainInfoUI> page = At<SeasonMainInfoUI>(SeasonInfo)) page->Refresh();
}
