/*
 * Shows the card inventory and turns clicks into callbacks for the scene. `Describe` ties fields
 * and click handlers to their names, `Init` connects the two lists, and from then on the scene
 * passes in counts and cards. Showing the players clears and hides the staff list with its
 * buttons, and the reverse. The selection is kept by the list widgets, which report back here so
 * that the action buttons can be enabled or disabled to match.
 */
#include "team/inventory/PlayerInvenSceneUI.h"

#include "app/sound/AppSound.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/staff/StaffManager.h"
#include "cards/staff/widgets/StaffListGroupUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerInvenSceneUI", PlayerInvenSceneUI)

static constexpr StringId kUnlock{925821};

void PlayerInvenSceneUI::Describe(Fields& f) {
  // Static, so the click handlers below can use them without a capture, even after `Describe` has
  // returned.
  static constexpr StringId kCreatedNotEnhanced{940656}, kCreatedNotTrained{940657}, kCreatedNotReleasable{925020},
      kSomeNotReleasable{925021};
  FIELDS(playerGroupUI, staffGroupUI, playerButtonGroup, staffButtonGroup, label_Empty, label_StaffInvenSize,
         label_StaffInvenSizeValue, label_PlayerInvenSize, label_PlayerInvenSizeValue, label_RosterPlayerCount,
         label_RosterPlayerCountValue, label_NonRosterPlayerCount, label_NonRosterPlayerCountValue, btn_Enchant,
         btn_Training, btn_Release, btn_UnLock, btn_Lock, btn_StaffRelease, btn_StaffUnLock, btn_StaffLock,
         toggle_RosterA, toggle_RosterB, toggle_NonRoster, toggle_Staff, btn_RosterA, btn_RosterB, btn_NonRoster,
         btn_Staff);

  auto tab = [&](const char* name, ListState state) {
    // The handler runs long after `tab` is gone, so it holds its own copy of `state`.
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
  // The handlers capture `this` and read the callback members at the time of the click, so the
  // scene can set these after `Describe` has run.
  button("OnClickPlayerPlus", [this] { onClickPlayerPlus(); });
  button("OnClickStaffPlus", [this] { onClickStaffPlus(); });
  button("OnClickEnchant", [this] { ActOnSelection(onClickEnchant, kCreatedNotEnhanced); });
  button("OnClickTraining", [this] { ActOnSelection(onClickTraining, kCreatedNotTrained); });
  // The refusal is picked at the click, because one text suits a single card and the other a
  // selection of several.
  button("OnClickRelease",
         [this] { ActOnSelection(onClickRelease, selCount() == 1 ? kCreatedNotReleasable : kSomeNotReleasable); });
  // Lock and unlock pass no refusal, so user-created players are accepted here.
  button("OnClickLock", [this] { ActOnSelection(onClickLock); });
  button("OnClickUnLock", [this] { ActOnSelection(onClickUnLock); });
  button("OnClickStaffLock", [this] { onClickStaffLock(true, staffGroupUI->GetListResultUID(false)); });
  button("OnClickStaffUnLock", [this] { onClickStaffLock(false, staffGroupUI->GetListResultUID(true)); });
  button("OnClickStaffRelease", [this] { onClickStaffRelease(staffGroupUI->GetListResultUID(false)); });
}

void PlayerInvenSceneUI::Init() {
  playerGroupUI->Init();
  // Single clicks and the check for all cards both change the selection. Their arguments are
  // ignored, since the refresh asks the list for its current state.
  playerGroupUI->onClickPlayerCard = {this, [this](int, bool) { RefreshPlayerButton(); }};
  playerGroupUI->onAllCheck = {this, [this](bool) { RefreshPlayerButton(); }};
  playerGroupUI->onClickDetail = {this, [this](int uid) { onClickPlayerDetail(uid); }};
  staffGroupUI->Init();
  // Unlike the player list, the staff list hands over the state of its selection as arguments.
  staffGroupUI->onSetButton = {this, &PlayerInvenSceneUI::RefreshStaffButton};
  Init_StaticText();
}

void PlayerInvenSceneUI::Init_StaticText() {
  constexpr StringId kNoCards{981014}, kPlayers{925816}, kStaff{925838}, kInRosters{925817}, kReserves{925818},
      kRosterA{925801}, kRosterB{925802}, kReservesText{925803}, kStaffText{925830};
  UIUtil::SetLabel(label_Empty, kNoCards);
  UIUtil::SetLabel(label_PlayerInvenSize, kPlayers);
  UIUtil::SetLabel(label_StaffInvenSize, kStaff);
  UIUtil::SetLabel(label_RosterPlayerCount, kInRosters);
  UIUtil::SetLabel(label_NonRosterPlayerCount, kReserves);
  UIUtil::SetButton(btn_RosterA, true, kRosterA);
  UIUtil::SetButton(btn_RosterB, true, kRosterB);
  UIUtil::SetButton(btn_NonRoster, true, kReservesText);
  UIUtil::SetButton(btn_Staff, true, kStaffText);
}

void PlayerInvenSceneUI::Apply(int allCount, int rosterCount, int nonRosterCount, int invenSize) {
  // With 87 cards and room for 100 this reads "87/100".
  UIUtil::SetLabel(label_PlayerInvenSizeValue, Format("{0}/{1}", allCount, invenSize));
  UIUtil::SetLabel(label_RosterPlayerCountValue, std::to_string(rosterCount));
  UIUtil::SetLabel(label_NonRosterPlayerCountValue, std::to_string(nonRosterCount));
  Apply_StaffCount();
}

void PlayerInvenSceneUI::Apply_StaffCount() {
  const StaffManager& staff = StaffManager::Inst();
  UIUtil::SetLabel(label_StaffInvenSizeValue, Format("{0}/{1}", staff.staffCount(), staff.invenCount));
}

void PlayerInvenSceneUI::Apply_PlayerList(CardList list, const PlayerListGroupUI::View& view) {
  SetActiveGroup(true);
  // Has to read `list` before the next line moves it away.
  UIUtil::SetActive(label_Empty, list.empty());
  playerGroupUI->Apply(std::move(list), {.useMultiSelect = true, .useAllSelect = true, .bDetail = true});
  playerGroupUI->Restore(view);
  // Comes last, so that the buttons follow the selection as it is after the restore.
  RefreshPlayerButton();
}

void PlayerInvenSceneUI::Apply_StaffList(std::vector<Ptr<StaffBase>> staffs) {
  SetActiveGroup(false);
  // As with the players, this must happen before the move.
  UIUtil::SetActive(label_Empty, staffs.empty());
  staffGroupUI->Apply(std::move(staffs));
  Apply_StaffCount();
}

void PlayerInvenSceneUI::SetActiveGroup(bool isPlayer) {
  // Only the list about to be hidden is emptied; both callers fill the other one right afterwards.
  isPlayer ? staffGroupUI->Clear() : playerGroupUI->ClearPlayers();
  playerGroupUI->SetActive(isPlayer);
  staffGroupUI->SetActive(!isPlayer);
  UIUtil::SetActive(playerButtonGroup, isPlayer);
  UIUtil::SetActive(staffButtonGroup, !isPlayer);
}

void PlayerInvenSceneUI::Adjust(const CardList& list) {
  playerGroupUI->Adjust(list);
  playerGroupUI->AllCheck(false);
}

void PlayerInvenSceneUI::Adjust(const std::vector<int>& staffUIDs) { staffGroupUI->Adjust(staffUIDs); }

void PlayerInvenSceneUI::SetToggle(ListState state) {
  toggle_RosterA->SetQuietly(state == ListState::RosterA);
  toggle_RosterB->SetQuietly(state == ListState::RosterB);
  toggle_NonRoster->SetQuietly(state == ListState::NonRoster);
  toggle_Staff->SetQuietly(state == ListState::Staff);
}

void PlayerInvenSceneUI::OnBack() {
  playerGroupUI->ClearPlayers();
  staffGroupUI->Clear();
}

CardList PlayerInvenSceneUI::selList() const { return playerGroupUI->GetSelPlayerList(); }

int PlayerInvenSceneUI::selCount() const { return playerGroupUI->GetSelPlayerCount(); }

// A result other than zero is enough, so Lock and Unlock can both be enabled for a mixed
// selection. The scene then leaves out the cards that are already in the wanted state.
bool PlayerInvenSceneUI::IsEnablePlayerLock() const { return playerGroupUI->GetSelPlayerLockCount(false); }

bool PlayerInvenSceneUI::IsEnablePlayerUnlock() const { return playerGroupUI->GetSelPlayerLockCount(true); }

bool PlayerInvenSceneUI::IsEnableCheckPlayerRelease() const {
  // Release and Unlock are never enabled together: while the selection can be unlocked, it can't
  // be released.
  return selCount() > 0 && playerGroupUI->GetSelPlayerRosterCount() && !IsEnablePlayerUnlock();
}

void PlayerInvenSceneUI::RefreshPlayerButton() {
  constexpr StringId kEnhance{833003}, kTrain{925669}, kLock{925822}, kRelease{925820};
  CardList selected = selList();
  // Null unless exactly one card is selected. The text of the enchant button depends on this card,
  // while the other buttons have fixed texts.
  Ptr<PlayerBase> single = Count(selected) == 1 ? selected[0] : nullptr;
  UIUtil::SetButton(btn_Enchant, selCount() == 1, TeamManage::Utility::GetNextGrowthName(single, kEnhance));
  UIUtil::SetButton(btn_Training, selCount() == 1, kTrain);
  UIUtil::SetButton(btn_Lock, IsEnablePlayerLock(), kLock);
  UIUtil::SetButton(btn_UnLock, IsEnablePlayerUnlock(), kUnlock);
  UIUtil::SetButton(btn_Release, IsEnableCheckPlayerRelease(), kRelease);
}

void PlayerInvenSceneUI::RefreshStaffButton(bool anyLocked, bool anyUnlocked, bool inRosterOrNone) {
  constexpr StringId kLock{925840}, kRelease{925841};
  // If locked and unlocked staff are selected together, Lock and Unlock are both enabled, and
  // Release is off because of the locked ones.
  UIUtil::SetButton(btn_StaffLock, anyUnlocked, kLock);
  UIUtil::SetButton(btn_StaffUnLock, anyLocked, kUnlock);
  UIUtil::SetButton(btn_StaffRelease, !anyLocked && !inRosterOrNone, kRelease);
}

void PlayerInvenSceneUI::ActOnSelection(const OnCards& action, StringId refusal) {
  // The default id stands for no refusal and skips the check. Otherwise one user-created player
  // stops the action for the whole selection, not just for that card.
  if (refusal != StringId{} && playerGroupUI->GetIsMyPlayer()) return MessageUI::Active(refusal);
  // A copy, because the action may redraw the list.
  action(std::vector<int>(playerGroupUI->lstSelectIdx));
}
