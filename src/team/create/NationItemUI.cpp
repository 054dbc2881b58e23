/*
 * Shows a nation's flag and passes its id on when tapped.
 */
#include "team/create/NationItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamCreateNationTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(NationItemUI)

void NationItemUI::Describe(Fields& f) { FIELDS(sprite_nation, select); }

void NationItemUI::Apply(const TeamNationData& row) {
  data = TeamCreateNationTBL::Keep(&row);
  Manage::Utility::SetNationIcon(sprite_nation, row.nationID, true);
  // A flag starts out marked, until `SetSelect` is called with another nation's id.
  UIUtil::SetActive(select, true);
}

void NationItemUI::SetSelect(int nationID) { UIUtil::SetActive(select, data && data->nationID == nationID); }

void NationItemUI::OnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Before `Apply` there is no row, so a tap makes a sound but reports nothing.
  if (data) onclick(data->nationID);
}
