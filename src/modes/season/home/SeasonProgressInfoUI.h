#pragma once

#include "modes/season/home/SeasonMainScene.h"
#include "ui/screens/UIBase.h"

class SeasonCommonInfoUI;
class SeasonPennantRaceInfoUI;
class SeasonPostSeasonInfoUI;

/// Where the season stands: the league and the club, and either the pennant race or the post-season.
class SeasonProgressInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(SeasonMainScene::Mode mode, const SeasonHomeActions& actions);
  void Refresh();

 private:
  Ref<SeasonCommonInfoUI> uiCommonInfo;
  Ref<SeasonPennantRaceInfoUI> uiPennantRaceInfo;
  Ref<SeasonPostSeasonInfoUI> uiPostSeasonInfo;
};
