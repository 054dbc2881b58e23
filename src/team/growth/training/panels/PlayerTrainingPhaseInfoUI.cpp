#include "team/growth/training/panels/PlayerTrainingPhaseInfoUI.h"

#include "cards/PlayerBase.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "team/growth/UpgradeUtility.h"
#include "team/growth/training/TrainingPhaseUI.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerTrainingPhaseInfoUI)

void PlayerTrainingPhaseInfoUI::Describe(Fields& f) {
  FIELDS(sprite_Complete, sprite_Strok, texture_Icon, label_Number, ani_Effect);
  METHOD(OnClickPhase);
}

void PlayerTrainingPhaseInfoUI::Apply(const PlayerBase& player, TrainingPhase ownPhase, bool isSelected,
                                      bool isPassDownScene) {
  using namespace TeamManage::Upgrade::Utility;
  constexpr int kSelectedColor = 20, kPlainColor = 10;
  phase = ownPhase;
  TrainingGrade grade = player.training.GetGrade(phase);
  UIUtil::SetLabel(label_Number, std::to_string(ToInt(phase)));
  UIUtil::SetActive(sprite_Complete, player.IsTrainingComplete(phase));
  UIUtil::SetColor(sprite_Complete, GetColor_TrainingGrade(grade, true));
  UIUtil::SetSprite(sprite_Strok, isSelected ? "STROK_002" : "STROK_001");
  UIUtil::SetColor(sprite_Strok, ContentsColorTBL::GetColor(isSelected ? kSelectedColor : kPlainColor));
  UIUtil::SetTexture(texture_Icon, GetTexture_TrainingIcon(player.isPitcher(), phase));
  TrainingPhaseUI::Paint(*texture_Icon, grade, !isPassDownScene && player.IsTrainingPossible(phase));
}

Routine PlayerTrainingPhaseInfoUI::StartEffect() {
  UIUtil::SetActive(ani_Effect, true);
  while (ani_Effect && ani_Effect->IsPlaying()) co_await NextFrame{};
  OffEffect();
}

void PlayerTrainingPhaseInfoUI::OffEffect() { UIUtil::SetActive(ani_Effect, false); }
