#pragma once

#include "modes/season/widgets/SeasonSquadTabUI.h"
#include "ui/screens/UIBase.h"

class SeasonMainTeamRecordUI;
class SeasonPlayerRecordListGroupUI;

/// The home's page of records and leaders.
class SeasonMainRecordUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Begins with the team.
  void Apply() { uiRecordTab->Choose(SeasonSquadTabUI::Tab::Team); }

 private:
  void OnClickChangeTab(SeasonSquadTabUI::Tab tab);

  Ref<SeasonSquadTabUI> uiRecordTab;
  Ref<SeasonMainTeamRecordUI> uiTeamRecord;
  Ref<SeasonPlayerRecordListGroupUI> uiPitcherRecord, uiBatterRecord;
};
