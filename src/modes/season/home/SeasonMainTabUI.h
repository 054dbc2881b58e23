#pragma once

#include "modes/season/home/SeasonMainScene.h"
#include "ui/screens/UIBase.h"

class Toggle;

/// The tabs of the season's home screen.
class SeasonMainTabUI : public UIBase {
 public:
  using Page = SeasonMainScene::Page;

  void Describe(Fields& f) override;
  void ActivePage(Page page);

  Callback<Page> onChangePage;

 private:
  void OnChangePage(Page selPage);
  void OnClickSeasonInfoTab();
  void OnClickSeasonRecordTab() { OnChangePage(Page::Record); }
  void OnClickSeasonMissionTab() { OnChangePage(Page::Mission); }

  std::vector<Ref<Toggle>> uiToggleTab;
};
