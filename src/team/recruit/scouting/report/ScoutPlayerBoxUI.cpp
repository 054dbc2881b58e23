/*
 * Shows the report of one scout: his name, the time he has left and a fixed set of places for
 * players. Apply fills the places, OnUpdate keeps the time current, and a tap on a place is passed
 * on through onClickRecruit.
 */
#include "team/recruit/scouting/report/ScoutPlayerBoxUI.h"

#include "engine/scene/FieldList.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "team/recruit/scouting/report/ScoutPlayerListItem.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ScoutPlayerBoxUI)

void ScoutPlayerBoxUI::Describe(Fields& f) { FIELDS(label_Title, label_Time, uiScoutPlayerItem); }

void ScoutPlayerBoxUI::Apply(const Scouter& shown) {
  // A copy, so the countdown doesn't depend on the manager's list, which may change meanwhile.
  scouter = shown;
  UIUtil::SetLabel(label_Title, ScoutManager::NameOf(scouter.btScoutKind));
  for (int i = 0; i < Count(uiScoutPlayerItem); ++i) {
    // A place beyond the end of the report gets an empty player, for whom the item hides itself.
    uiScoutPlayerItem[i]->Apply(AtOrEmpty(scouter.lstPlayerData, i));
    uiScoutPlayerItem[i]->onClickRecruit = {this, [this](int playerIndex) { onClickRecruit(playerIndex); }};
  }
}

void ScoutPlayerBoxUI::OnUpdate() { UIUtil::SetLabel(label_Time, scouter.timeText()); }
