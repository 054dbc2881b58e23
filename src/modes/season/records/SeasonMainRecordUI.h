#pragma once

#include "modes/season/widgets/SeasonSquadTabUI.h"
#include "ui/screens/UIBase.h"

class SeasonMainTeamRecordUI;
class SeasonPlayerRecordListGroupUI;

/// The page of records and leaders on the season's home screen.
class SeasonMainRecordUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Opens on the team's tab.
  void Apply() { uiRecordTab->Choose(SeasonSquadTabUI::Tab::Team); }

 private:
  void OnClickChangeTab(SeasonSquadTabUI::Tab tab);

  Ref<SeasonSquadTabUI> uiRecordTab;
  Ref<SeasonMainTeamRecordUI> uiTeamRecord;
  Ref<SeasonPlayerRecordListGroupUI> uiPitcherRecord, uiBatterRecord;
};
