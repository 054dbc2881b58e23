/*
 * Runs the inventory screen, which shows either player cards or staff, together with the buttons
 * that belong to them. Describe binds the layout's widgets and click names, and Init connects the
 * two lists. After that the owner passes data in through the Apply and Adjust methods, and taps go
 * out through the onClick callbacks. When a list reports a tap, the buttons are worked out again
 * from what is checked. The screen itself doesn't lock, release or train anything; it only hands
 * over the ids.
 */
#include "cards/inventory/PlayerInvenSceneUI.h"

#include "app/sound/AppSound.h"
#include "cards/lists/PlayerListGroupUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "team/staff/StaffManager.h"
#include "team/staff/widgets/StaffListGroupUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerInvenSceneUI", PlayerInvenSceneUI)

namespace {

/// Names the growth that comes next for a single card.
StringId GrowthCaption(const CardList& cards) {
  // The checks have the same order as NextGrowth in TeamManageLinks.cpp. Keep the two alike, or
  // the caption will name another step than the one chosen there. With no card or several, the
  // general caption is used.
  if (Count(cards) == 1) {
    if (cards[0]->isAwakenable()) return StringId{925279};
    if (cards[0]->IsAwakening()) return StringId{925280};
    if (cards[0]->isEnableRankup()) return StringId{925274};
  }
  return StringId{833003};
}

}  // namespace

void PlayerInvenSceneUI::Describe(Fields& f) {
  FIELDS(playerGroupUI, staffGroupUI, playerButtonGroup, staffButtonGroup, label_Empty, label_StaffInvenSize,
         label_StaffInvenSizeValue, label_PlayerInvenSize, label_PlayerInvenSizeValue, label_RosterPlayerCount,
         label_RosterPlayerCountValue, label_NonRosterPlayerCount, label_NonRosterPlayerCountValue, btn_Enchant,
         btn_Training, btn_Compare, btn_Release, btn_UnLock, btn_Lock, btn_StaffRelease, btn_StaffUnLock, btn_StaffLock,
         toggle_RosterA, toggle_RosterB, toggle_NonRoster, toggle_Staff, btn_RosterA, btn_RosterB, btn_NonRoster,
         btn_Staff);

  // The inner lambda copies the state, because clicks come after Describe has returned. A tab only
  // reports the click; the toggles are set through SetToggle.
  auto tab = [&](const char* name, ListState state) {
    f(name, this, [this, state] {
      AppSound::PlayUISound(UIEffectSound::MenuSelect);
      onClickTab(state);
    });
  };
  tab("OnClickRosterA", ListState::RosterA);
  tab("OnClickRosterB", ListState::RosterB);
  tab("OnClickNonRoster", ListState::NonRoster);
  tab("OnClickStaff", ListState::Staff);

  auto button = [&](const char* name, auto action) {
    f(name, this, [action] {
      AppSound::PlayUISound(UIEffectSound::Ok);
      action();
    });
  };
  button("OnClickPlayerPlus", [this] { onClickPlayerPlus(); });
  button("OnClickStaffPlus", [this] { onClickStaffPlus(); });
  button("OnClickEnchant", [this] { ActOnSelection(onClickEnchant, 940656); });
  button("OnClickTraining", [this] { ActOnSelection(onClickTraining, 940657); });
  // The count is read at the time of the click, so the refusal speaks of one card or of several as
  // the selection then stands.
  button("OnClickRelease", [this] { ActOnSelection(onClickRelease, selCount() == 1 ? 925020 : 925021); });
  button("OnClickCompare", [this] { ActOnSelection(onClickCompare); });
  button("OnClickLock", [this] { ActOnSelection(onClickLock); });
  button("OnClickUnLock", [this] { ActOnSelection(onClickUnLock); });
  button("OnClickStaffLock", [this] { onClickStaffLock(true, staffGroupUI->GetListResultUID(false)); });
  button("OnClickStaffUnLock", [this] { onClickStaffLock(false, staffGroupUI->GetListResultUID(true)); });
  button("OnClickStaffRelease", [this] { onClickStaffRelease(staffGroupUI->GetListResultUID(false)); });
}

void PlayerInvenSceneUI::Init() {
  playerGroupUI->Init();
  // The arguments of both callbacks are dropped, because RefreshPlayerButton reads the whole
  // selection from the list again.
  playerGroupUI->onClickPlayerCard = {this, [this](int, bool) { RefreshPlayerButton(); }};
  playerGroupUI->onAllCheck = {this, [this](bool) { RefreshPlayerButton(); }};
  playerGroupUI->onClickDetail = {this, [this](int uid) { onClickPlayerDetail(uid); }};
  staffGroupUI->Init();
  staffGroupUI->onSetButton = {this, &PlayerInvenSceneUI::RefreshStaffButton};
  Init_StaticText();
}

void PlayerInvenSceneUI::Init_StaticText() {
  UIUtil::SetLabel(label_Empty, StringId{981014});
  UIUtil::SetLabel(label_PlayerInvenSize, StringId{925816});
  UIUtil::SetLabel(label_StaffInvenSize, StringId{925838});
  UIUtil::SetLabel(label_RosterPlayerCount, StringId{925817});
  UIUtil::SetLabel(label_NonRosterPlayerCount, StringId{925818});
  UIUtil::SetButton(btn_RosterA, true, StringId{925801});
  UIUtil::SetButton(btn_RosterB, true, StringId{925802});
  UIUtil::SetButton(btn_NonRoster, true, StringId{925803});
  UIUtil::SetButton(btn_Staff, true, StringId{925830});
}

// Updates the numbers only; the cards themselves arrive through Apply_PlayerList. The staff count
// isn't passed in but read from StaffManager, so it is brought up to date here too.
void PlayerInvenSceneUI::Apply(int allCount, int rosterCount, int nonRosterCount, int invenSize) {
  UIUtil::SetLabel(label_PlayerInvenSizeValue, Format("{0}/{1}", allCount, invenSize));
  UIUtil::SetLabel(label_RosterPlayerCountValue, std::to_string(rosterCount));
  UIUtil::SetLabel(label_NonRosterPlayerCountValue, std::to_string(nonRosterCount));
  Apply_StaffCount();
}

void PlayerInvenSceneUI::Apply_StaffCount() {
  const StaffManager& staff = StaffManager::Inst();
  UIUtil::SetLabel(label_StaffInvenSizeValue, Format("{0}/{1}", staff.staffCount(), staff.invenCount));
}

void PlayerInvenSceneUI::Apply_PlayerList(CardList list) {
  SetActiveGroup(true);
  // Has to come before the list is moved from in the next step. The same holds for the staff
  // below.
  UIUtil::SetActive(label_Empty, list.empty());
  playerGroupUI->Apply(std::move(list), {.useMultiSelect = true, .useAllSelect = true, .bDetail = true});
  // Comes after the list is filled, so that the buttons reflect the new rows and not the previous
  // selection.
  RefreshPlayerButton();
}

void PlayerInvenSceneUI::Apply_StaffList(std::vector<Ptr<StaffBase>> staffs) {
  SetActiveGroup(false);
  UIUtil::SetActive(label_Empty, staffs.empty());
  staffGroupUI->Apply(std::move(staffs));
  Apply_StaffCount();
}

// The list that goes out of view is cleared, so its tab has to be filled again when the user
// returns to it. Both Apply methods for lists therefore begin here and fill the visible list
// afterwards.
void PlayerInvenSceneUI::SetActiveGroup(bool isPlayer) {
  isPlayer ? staffGroupUI->Clear() : playerGroupUI->ClearPlayers();
  playerGroupUI->SetActive(isPlayer);
  staffGroupUI->SetActive(!isPlayer);
  UIUtil::SetActive(playerButtonGroup, isPlayer);
  UIUtil::SetActive(staffButtonGroup, !isPlayer);
}

void PlayerInvenSceneUI::Adjust(const CardList& list) {
  playerGroupUI->Adjust(list);
  // The marks are dropped once the rows are up to date, so that the next action doesn't start with
  // the cards of the last one.
  playerGroupUI->AllCheck(false);
}

void PlayerInvenSceneUI::Adjust(const std::vector<int>& staffUIDs) { staffGroupUI->Adjust(staffUIDs); }

// All four toggles are compared with the same state, so switching one on also switches the others
// off.
void PlayerInvenSceneUI::SetToggle(ListState state) {
  toggle_RosterA->SetQuietly(state == ListState::RosterA);
  toggle_RosterB->SetQuietly(state == ListState::RosterB);
  toggle_NonRoster->SetQuietly(state == ListState::NonRoster);
  toggle_Staff->SetQuietly(state == ListState::Staff);
}

// Clears both lists, whichever tab is open.
void PlayerInvenSceneUI::OnBack() {
  playerGroupUI->ClearPlayers();
  staffGroupUI->Clear();
}

CardList PlayerInvenSceneUI::selList() const { return playerGroupUI->GetSelPlayerList(); }

int PlayerInvenSceneUI::selCount() const { return playerGroupUI->GetSelPlayerCount(); }

// The count turns into a bool, so one matching card is enough. If a locked and an unlocked card
// are checked, both Lock and Unlock are enabled.
bool PlayerInvenSceneUI::IsEnablePlayerLock() const { return playerGroupUI->GetSelPlayerLockCount(false); }

bool PlayerInvenSceneUI::IsEnablePlayerUnlock() const { return playerGroupUI->GetSelPlayerLockCount(true); }

bool PlayerInvenSceneUI::IsEnableCheckPlayerRelease() const {
  // One locked card among those checked is enough to block the release of them all, because
  // unlocking is then possible.
  return selCount() > 0 && playerGroupUI->GetSelPlayerRosterCount() && !IsEnablePlayerUnlock();
}

void PlayerInvenSceneUI::RefreshPlayerButton() {
  CardList selected = selList();
  // The count is tested first, so both indices exist. A pitcher and a batter can't be compared, as
  // their cards list different stats.
  bool areComparable = Count(selected) == 2 && selected[0]->isPitcher() == selected[1]->isPitcher();
  UIUtil::SetButton(btn_Enchant, selCount() == 1, GrowthCaption(selected));
  UIUtil::SetButton(btn_Training, selCount() == 1, StringId{925669});
  UIUtil::SetButton(btn_Compare, areComparable, StringId{813002});
  UIUtil::SetButton(btn_Lock, IsEnablePlayerLock(), StringId{925822});
  UIUtil::SetButton(btn_UnLock, IsEnablePlayerUnlock(), StringId{925821});
  UIUtil::SetButton(btn_Release, IsEnableCheckPlayerRelease(), StringId{925820});
}

void PlayerInvenSceneUI::RefreshStaffButton(bool anyLocked, bool anyUnlocked, bool inRosterOrNone) {
  UIUtil::SetButton(btn_StaffLock, anyUnlocked, StringId{925840});
  UIUtil::SetButton(btn_StaffUnLock, anyLocked, StringId{925821});
  // One locked member of staff blocks the release of the whole selection. The last flag also
  // covers an empty selection, where neither of the others would disable the button.
  UIUtil::SetButton(btn_StaffRelease, !anyLocked && !inRosterOrNone, StringId{925841});
}

void PlayerInvenSceneUI::ActOnSelection(const OnCards& action, int refusal) {
  // A refusal of 0 skips the check, so such an action runs whatever GetIsMyPlayer returns.
  if (refusal && playerGroupUI->GetIsMyPlayer()) return MessageUI::Active(StringId{refusal});
  // A copy, because the action may show the list anew.
  action(std::vector<int>(playerGroupUI->lstSelectIdx));
}
