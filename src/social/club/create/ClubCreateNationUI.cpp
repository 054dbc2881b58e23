#include "social/club/create/ClubCreateNationUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "team/create/NationItemUI.h"

TEMPLATE("Club/Create/Nation", ClubCreateNationUI)

using Continent = TeamNationData::continent;

void ClubCreateNationUI::Describe(Fields& f) {
  FIELDS(toggle, pool, scroll);
  METHOD(OnToggle);
}

void ClubCreateNationUI::OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) {
  constexpr StringId kNation{920031}, kApply{970411}, kCancel{900082};
  boxUI.SetTitle(kNation);
  boxUI.SetOKButtonName(kApply);
  boxUI.SetCancelButtonName(kCancel);
  const TeamNationData* nation = TeamCreateNationTBL::Find(club.nationNO);
  Continent continent = nation ? nation->eContinent : Continent::NA;
  At(toggle, ToInt(continent) - 1)->SetQuietly(true);
  ShowContinent(continent);
  if (nation) Select(nation->nationID);
}

void ClubCreateNationUI::OnToggle() {
  for (int index = 0; const Ref<Toggle>& one : toggle) {
    ++index;
    if (!one->value()) continue;
    AppSound::PlayUISound(UIEffectSound::MenuSelect);
    return ShowContinent(Continent(index));
  }
}

void ClubCreateNationUI::ShowContinent(Continent continent) {
  pool->Remove(scroll->content());
  auto nations = TeamCreateNationTBL::GetTeamNationBycontinent(continent);
  for (const TeamNationData* nation : nations) {
    auto item = pool->AddChild(scroll->content())->Get<NationItemUI>();
    item->Apply(*nation);
    item->onclick = {this, &ClubCreateNationUI::Select};
  }
  scroll->ResetPosition();
  if (!nations.empty()) Select(nations.front()->nationID);
}

void ClubCreateNationUI::Select(int id) {
  nationID = id;
  for (const Ref<Object>& item : scroll->content()->childList()) item->Get<NationItemUI>()->SetSelect(id);
}
