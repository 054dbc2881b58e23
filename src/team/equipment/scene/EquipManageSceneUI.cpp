/*
 * Reports taps on the three tabs through onChange and highlights the tab of the page that its
 * owner has opened.
 */
#include "team/equipment/scene/EquipManageSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"

TEMPLATE("Equipment/EquipManageSceneUI", EquipManageSceneUI)

using Page = TeamManageSubSceneType;

void EquipManageSceneUI::Describe(Fields& f) {
  FIELD(tapList);
  f("OnClick_PlayerEquip", this, [this] { OnChange(Page::PlayerEquip); });
  f("OnClick_EquipUpgrade", this, [this] { OnChange(Page::EquipUpgrade); });
  f("OnClick_TeamUniform", this, [this] { OnChange(Page::TeamUniform); });
}

// The index is the distance from PlayerEquip, which is tab 0, so tapList has to keep the order of
// the enum.
void EquipManageSceneUI::Apply(Page page) { At(tapList, ToInt(page) - ToInt(Page::PlayerEquip))->SetQuietly(true); }

void EquipManageSceneUI::OnChange(Page page) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onChange(page);
}
