/*
 * Fills a scroll list with the nations of one continent and records the chosen one in
 * TeamCreateManager. A continent toggle leads through OnToggle to SetState, which rebuilds the
 * list and then selects the first nation itself; a tap on an item goes to OnSelectNation directly.
 * The choice is therefore replaced whenever SetState runs, even for the same continent.
 */
#include "team/create/TeamNationSelectSceneUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "league/TeamUtility.h"
#include "team/create/NationItemUI.h"
#include "team/create/TeamCreateManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamCreate/TeamNationSelectSceneUI", TeamNationSelectSceneUI)

void TeamNationSelectSceneUI::Describe(Fields& f) {
  TeamCreateStepUI::Describe(f);
  FIELDS(toggle, pool, scroll, label_select, sprite_select);
  METHOD(OnToggle_NA);
  METHOD(OnToggle_SA);
  METHOD(OnToggle_Asia);
  METHOD(OnToggle_Europe);
  METHOD(OnToggle_Africa);
  METHOD(OnToggle_Oceania);
}

void TeamNationSelectSceneUI::OnToggle(Continent continent) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetState(continent);
}

void TeamNationSelectSceneUI::SetState(Continent continent) {
  eContinent = continent;
  // Continent values are shifted down by one here: the continent with the value 1 lights
  // toggle[0], so the toggles must follow the order of the enum.
  At(toggle, ToInt(continent) - 1)->SetQuietly(true);
  pool->Remove(scroll->content());
  auto nations = TeamCreateNationTBL::GetTeamNationBycontinent(continent);
  for (const TeamNationData* nation : nations) {
    auto item = pool->AddChild(scroll->content())->Get<NationItemUI>();
    item->object().name = Format("Nation_{0}", nation->nationID);
    item->Apply(*nation);
    item->onclick = {this, &TeamNationSelectSceneUI::OnSelectNation};
  }
  scroll->ResetPosition();
  // A continent without nations stores kNoNation, so that a nation of the continent shown before
  // does not stay chosen.
  OnSelectNation(nations.empty() ? TeamCreateManager::kNoNation : nations.front()->nationID);
}

void TeamNationSelectSceneUI::OnSelectNation(int nationID) {
  for (const Ref<Object>& item : scroll->content()->childList()) item->Get<NationItemUI>()->SetSelect(nationID);
  const TeamNationData* nation = TeamCreateNationTBL::Find(nationID);
  // An id without a row empties the label and hides the flag, but is still stored below.
  UIUtil::SetLabel(label_select, nation ? Text(nation->nationName) : Text());
  UIUtil::SetActive(sprite_select, nation != nullptr);
  if (nation) Manage::Utility::SetNationIcon(sprite_select, nationID, false);
  TeamCreateManager::Inst().nation = nationID;
}
