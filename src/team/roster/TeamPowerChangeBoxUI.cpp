#include "team/roster/TeamPowerChangeBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/screens/MainUI.h"

TEMPLATE("BoxUI/TeamPowerChangeBoxUI", TeamPowerChangeBoxUI)

Ref<TeamPowerChangeBoxUI> TeamPowerChangeBoxUI::Open(int roster, int prevPoint, int changePoint) {
  auto box = MainUI::ActiveUI<TeamPowerChangeBoxUI>(UI::TeamPowerChangeBoxUI, "BoxUI/TeamPowerChangeBoxUI");
  if (box) box->Apply(roster, prevPoint, changePoint);
  return box;
}

void TeamPowerChangeBoxUI::Describe(Fields& f) {
  FIELDS(uiTeamPowerInfo, uiTweenNumber, go_Up, go_Down, go_EffUp);
  METHOD(OnClose);
}

bool TeamPowerChangeBoxUI::Shuts() {
  OnClose();
  return true;
}

void TeamPowerChangeBoxUI::Apply(int roster, int prevPoint, int changePoint) {
  uiTeamPowerInfo->SetTeamPowerInfo(roster, true);
  uiTweenNumber->Set(prevPoint, changePoint, false);
  go_Up->SetActive(prevPoint < changePoint);
  go_Down->SetActive(prevPoint >= changePoint);
  AppSound::PlayUISound(UIEffectSound::TeamPower_Increase);
  Invoke("Counted", uiTweenNumber->playTime, [] { AppSound::StopUISound(UIEffectSound::TeamPower_Increase); });

  auto grade = [](int power) { return ManagePowerRankingTBL::GetGrade(PowerRankingType::All, power); };
  go_EffUp->SetActive(grade(changePoint) > grade(prevPoint));
  if (go_EffUp->activeSelf()) AppSound::PlayUISound(UIEffectSound::TeamPower_RankUp);
}
