/*
 * Shows the target card with its grade, its steps and the buttons that fit its state. SetTarget
 * fills the whole panel at once. A deal does it in two parts: BeginDeal shows the grade and
 * shuffles the steps, then EndDeal stops that and calls SetTarget, which also sets the buttons
 * anew. The caller keeps the time between the two.
 */
#include "team/growth/potential/PotentialTargetUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManagePotentialGradeTBL.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/potential/slots/PotentialStatUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PotentialTargetUI)

namespace {

/// Whether a stat has a step left to grow; steps that could still be opened for tickets (extra slots) count, too.
bool HasRoomToGrow(PlayerBase& player) {
  return std::ranges::any_of(TeamManage::Upgrade::Utility::RoleStats(player.isPitcher()), [&](PlayerAddStat stat) {
    const PotentialAddStat* record = player.Get_PotentialAddStat(stat);
    // With 3 steps grown, 3 open and 2 extra slots possible, 3 is below 5 and the stat counts,
    // although a slot must be opened before it can grow. A stat without a record doesn't count.
    return record && record->grownSum() < record->openStep + record->ableEXSlot;
  });
}

}  // namespace

void PotentialTargetUI::Describe(Fields& f) {
  FIELDS(target, statUI, label_Name, label_Potential, label_PotentialDesc, Label_TargetSelectDesc,
         label_BtnOpenOrChange, sprite_grade, btn_OpenOrChange, btn_RePotential, btn_GrowUp, effectGrade,
         effect_StatBlind, textures);
}

void PotentialTargetUI::SetTarget(const Ptr<PlayerBase>& player) {
  SetGrade(player);
  statUI->SetUI(player);
  SetPotentialButton(player);
}

void PotentialTargetUI::SetGrade(const Ptr<PlayerBase>& player) {
  target->SetActive(bool(player));
  if (player) target->Apply(player);
  UIUtil::SetActive(Label_TargetSelectDesc, !player);
  UIUtil::SetActive(UIUtil::SetLabel(label_Name, player ? player->fullName() : ""), bool(player));

  // Null for no card as well as for a grade without data. The description tells the two apart, as
  // it needs a card.
  const PotentialGradeData* grade = player ? ManagePotentialGradeTBL::GetData(player->potentialGrade()) : nullptr;
  UIUtil::SetActive(label_Potential, grade);
  UIUtil::SetActive(label_PotentialDesc, player && !grade);
  UIUtil::SetActive(sprite_grade, grade);
  if (grade) UIUtil::SetSprite(sprite_grade, grade->iconName);
}

void PotentialTargetUI::SetPotentialButton(const Ptr<PlayerBase>& player) {
  constexpr StringId kNewGrade{926606}, kUnlock{926604};
  bool hasPotential = player && player->potentialGrade() != PotentialGrade::None;
  UIUtil::SetLabel(label_BtnOpenOrChange, hasPotential ? kNewGrade : kUnlock);
  btn_OpenOrChange->SetEnabled(bool(player));
  btn_RePotential->SetEnabled(hasPotential);
  // The test of hasPotential must come first, since it keeps a null card from being dereferenced.
  btn_GrowUp->SetEnabled(hasPotential && HasRoomToGrow(*player));
}

void PotentialTargetUI::BeginDeal(const Ptr<PlayerBase>& player) {
  static constexpr std::array kColorOfGrade{"FFFFFF", "4D350C", "8BB1C8", "FFB838", "387BFF", "FF3838", "FF38FF"};
  StopEffects();
  SetGrade(player);
  int grade = ToInt(player->potentialGrade());
  // The grade's number is the index: 2 takes the third colour, and a number outside 0 to 6 takes
  // the first.
  for (const auto& texture : textures)
    UIUtil::SetColor16(texture, kColorOfGrade[HasIndex(kColorOfGrade, grade) ? grade : 0]);
  effectGrade->SetActive(true);
  statUI->SetUI(player);
  statUI->SetShuffling(true);
  AppSound::PlayUISound(UIEffectSound::Potential_GradeChange);
  AppSound::PlayUISound(UIEffectSound::Potential_StatChange);
}

void PotentialTargetUI::EndDeal(const Ptr<PlayerBase>& player) {
  // Has to come before the blind effect is switched on, because it switches that one off too.
  StopEffects();
  effect_StatBlind->SetActive(true);
  SetTarget(player);
}

void PotentialTargetUI::StopEffects() {
  effectGrade->SetActive(false);
  effect_StatBlind->SetActive(false);
  statUI->SetShuffling(false);
}
