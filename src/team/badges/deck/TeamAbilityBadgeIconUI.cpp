/*
 * Shows one badge as a cell and marks it if its club is the chosen one. A click hands on the badge
 * from the last `Apply`, which must come first; only its address is kept, so the badge has to
 * outlive the cell's use.
 */
#include "team/badges/deck/TeamAbilityBadgeIconUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "engine/scene/FieldList.h"
#include "team/widgets/TeamAbilityUnitUI.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityBadgeIconUI", TeamAbilityBadgeIconUI)

void TeamAbilityBadgeIconUI::Describe(Fields& f) {
  FIELDS(sprite_SelectBox, unit_TeamAbility);
  METHOD(OnClickBadge);
}

void TeamAbilityBadgeIconUI::Apply(const TeamAbilityData& badge, int selectTeamNo) {
  info = &badge;
  object().name = Format("Club{0}", badge.deckTeamNo);
  unit_TeamAbility->Apply(&badge, nullptr);
  sprite_SelectBox->SetActive(badge.deckTeamNo == selectTeamNo);
}

void TeamAbilityBadgeIconUI::OnClickBadge() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickBadge(*info);
}
