#include "modes/homerun/match/GameHRModeBurningUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/ui/ClipPlayer.h"
#include "engine/ui/ProgressBar.h"
#include "match/core/GameManager.h"
#include "match/modules/homerun/HRModeInfo.h"
#include "match/modules/homerun/HomerunDefineTBL.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameHRModeBurningUI)

void GameHRModeBurningUI::Describe(Fields& f) {
  FIELDS(progress_Gauge, progress_EffGauge, progress_PreGauge, group_desc, animation_Effect, label_Title, label_Desc_0,
         label_Desc_1);
}

void GameHRModeBurningUI::Init() {
  constexpr StringId kPointsTimes{910096}, kPowerGain{910097};
  using enum eHomerunDefine;
  using Manage::Utility::GetStringFormat;
  gameMgr().gameInterface.AddDelegate(Match::UIEvent::OnBurningStart, this, &GameHRModeBurningUI::OnBurningStart);
  UIUtil::SetLabel(label_Desc_0, GetStringFormat(kPointsTimes, HomerunDefineTBL::GetInt(eHomerunDefine_BurningEffect)));
  UIUtil::SetLabel(label_Desc_1, GetStringFormat(kPowerGain, HomerunDefineTBL::GetInt(eHomerunDefine_BurningPower)));
  SetBurning(false);
}

void GameHRModeBurningUI::Apply() {
  // Keeps the spark at the gauge's tip inside the track.
  constexpr float pixValue = 0.97f;
  const Match::HRModeInfo& mode = hrInfo();
  progress_Gauge->Set(mode.deltaBurning);
  progress_EffGauge->Set(mode.deltaBurning * pixValue);
  progress_PreGauge->Set(mode.isBurning ? 0 : mode.currBurning);
  if (!mode.isBurning) SetBurning(false);
}

void GameHRModeBurningUI::OnBurningStart() {
  SetBurning(true);
  animation_Effect->Play("Eff_HR_BurningUI_Begin");
  animation_Effect->PlayQueued("Eff_HR_BurningUI_Loop");
}

void GameHRModeBurningUI::SetBurning(bool isBurning) {
  UIUtil::SetActive(animation_Effect, isBurning);
  UIUtil::SetActive(group_desc, isBurning);
  UIUtil::SetColor(label_Title, isBurning ? CustomColor::Color_13 : CustomColor::Color_07);
}
