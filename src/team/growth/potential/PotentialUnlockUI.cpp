/*
 * Shows a card with the sprite of its grade, with one sound when the box appears and another when
 * OnReveal is called.
 */
#include "team/growth/potential/PotentialUnlockUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "team/growth/potential/ManagePotentialGradeTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PotentialUnlockUI)

void PotentialUnlockUI::Describe(Fields& f) {
  FIELDS(card, sprite_grade);
  METHOD(Close);
  METHOD(OnReveal);
}

void PotentialUnlockUI::Show(const Ptr<PlayerBase>& player) {
  const PotentialGradeData* grade = ManagePotentialGradeTBL::GetData(player->potentialGrade());
  // Without data for the grade there is no sprite to show, so the box isn't activated and no sound
  // is played.
  if (!grade) return;
  object().SetActive(true);
  card->Apply(player);
  UIUtil::SetSprite(sprite_grade, grade->iconName);
  AppSound::PlayUISound(UIEffectSound::RankUp_Start);
}

void PotentialUnlockUI::OnReveal() { AppSound::PlayUISound(UIEffectSound::RankUp_Success); }
