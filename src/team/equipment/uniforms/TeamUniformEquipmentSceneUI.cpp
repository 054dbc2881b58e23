/*
 * Joins the two roster panels to the list of uniforms, whose callbacks Init directs here. A tap on
 * a panel moves the selection, and an equip request from the list is compared with what the
 * selected roster wears and passed on as an equip or an unequip. After Apply one panel is selected
 * at a time.
 */
#include "team/equipment/uniforms/TeamUniformEquipmentSceneUI.h"

#include "cards/rosters/Roster.h"
#include "engine/scene/FieldList.h"
#include "team/equipment/uniforms/EquipmentUniformRosterUI.h"
#include "team/equipment/uniforms/TeamUniformListInfoUI.h"
#include "ui/boxes/MessageBoxUI.h"

TEMPLATE("TeamManage/TeamUniformEquipmentSceneUI", TeamUniformEquipmentSceneUI)

void TeamUniformEquipmentSceneUI::Describe(Fields& f) { FIELDS(uiUniformRosterA, uiUniformRosterB, uiList); }

void TeamUniformEquipmentSceneUI::Init() {
  for (const auto& panel : {uiUniformRosterA, uiUniformRosterB}) {
    panel->onClickRoster = {this, &TeamUniformEquipmentSceneUI::OnClickRoster};
    panel->onEndItem = {this, &TeamUniformEquipmentSceneUI::OnExpireUniform};
  }
  uiList->Init();
  uiList->onEquipUniform = {this, &TeamUniformEquipmentSceneUI::OnEquipUniform};
  uiList->onDeleteUniform = {this, &TeamUniformEquipmentSceneUI::OnDeleteUniform};
  uiList->onExpireUniform = {this, &TeamUniformEquipmentSceneUI::OnExpireUniform};
}

void TeamUniformEquipmentSceneUI::Apply() {
  uiUniformRosterA->Apply(Roster::defRosterNo, /*isSelect*/ true);
  uiUniformRosterB->Apply(Roster::maxRosterNo, /*isSelect*/ false);
  uiList->selectedRosterNo = Roster::defRosterNo;
  uiList->SetUniformList();
  uiList->OnCloseBoxs();
}

void TeamUniformEquipmentSceneUI::Refresh() {
  uiUniformRosterA->Refresh();
  uiUniformRosterB->Refresh();
  uiList->SetUniformList();
}

void TeamUniformEquipmentSceneUI::OnClickRoster(int rosterNo) {
  uiUniformRosterA->RefreshRoster(rosterNo == Roster::defRosterNo);
  uiUniformRosterB->RefreshRoster(rosterNo == Roster::maxRosterNo);
  // The list keeps its own copy of the selected number, so it has to change together with the
  // panels.
  uiList->selectedRosterNo = rosterNo;
  // Rebuilding the list drops the chosen uniform, which can't be put on a locked roster. For a
  // roster that the user owns the choice stays, so a uniform can be chosen first and the roster
  // after it.
  if (uiList->isLockRoster()) uiList->SetUniformList();
}

void TeamUniformEquipmentSceneUI::OnEquipUniform(int itemUID) {
  constexpr StringId kUniform{929001}, kWornAlready{929143};
  const EquipmentUniformRosterUI& roster = uiUniformRosterA->isSelect() ? *uiUniformRosterA : *uiUniformRosterB;
  if (roster.isLock()) return;
  int worn = roster.wornUID();
  // Both wornUID and kClubUniform use 0 for the club's uniform. Choosing it for a roster that
  // already wears it therefore ends here, and the unequip below always has a real item to take
  // off.
  if (itemUID == worn) {
    MessageBoxUI::Open({.title = kUniform, .msg = kWornAlready});
  } else if (itemUID == TeamUniformListInfoUI::kClubUniform) {
    onUnEquipUniform(roster.rosterNo(), worn);
  } else {
    Bit32Flag rosters;
    rosters.Active(roster.rosterNo());
    // The last argument picks the question: if the roster wears uniform 40 and 52 is chosen, it is
    // true and the user is asked about a change; if worn is 0, it is false.
    onEquipUniform(rosters, itemUID, worn != 0);
  }
}

void TeamUniformEquipmentSceneUI::OnDeleteUniform(int itemUID) {
  constexpr StringId kDelete{929132}, kNotTheClubs{929144};
  // The club's uniform isn't an item, so there is nothing to delete and the user is only told so.
  if (itemUID != TeamUniformListInfoUI::kClubUniform) return onDeleteUniform(itemUID);
  MessageBoxUI::Open({.title = kDelete, .msg = kNotTheClubs});
}
