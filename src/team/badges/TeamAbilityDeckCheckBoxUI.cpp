/*
 * Fills one popup for two uses: asking whether badges may be given up, and telling which ones are
 * gone. Both `Open` functions turn the badges into rows of text and leave the rest to `Show`,
 * which sets the labels and picks the two-button or the one-button layout. Only the question
 * stores a callback, which `OnClickOK` runs.
 */
#include "team/badges/TeamAbilityDeckCheckBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityDeckCheckBoxUI", TeamAbilityDeckCheckBoxUI)

using namespace Manage::Utility;

void TeamAbilityDeckCheckBoxUI::Open(const Badges& lstAbilityData, const Ptr<PlayerBase>& player,
                                     Callback<> onClickOK) {
  constexpr StringId kAskToEquip{940261}, kAskForAutoLineup{940264}, kTakesBadgesOff{940263};
  std::vector<std::string> rows;
  for (const TeamAbilityData* badge : lstAbilityData) rows.push_back(GetString(badge->name));
  std::string title = player ? GetStringFormat(kAskToEquip, player->name()) : GetString(kAskForAutoLineup);
  // `Show` gives null if the popup could not be activated, and the callback is then dropped
  // without being run.
  if (auto box = Show(title, kTakesBadgesOff, rows, true)) box->onClickOK = std::move(onClickOK);
}

void TeamAbilityDeckCheckBoxUI::Open(const Badges& lstAbilityRosterAData, const Badges& lstAbilityRosterBData) {
  constexpr StringId kRosterA{925003}, kRosterB{925004}, kBadgesTakenOff{940265}, kBadgesNotMet{940266};
  std::vector<std::string> rows;
  // The roster's name goes before the badge's, because badges of both rosters share one list.
  for (const auto* badge : lstAbilityRosterAData) rows.push_back(GetString(kRosterA) + " " + GetString(badge->name));
  for (const auto* badge : lstAbilityRosterBData) rows.push_back(GetString(kRosterB) + " " + GetString(badge->name));
  Show(kBadgesTakenOff, kBadgesNotMet, rows, false);
}

Ref<TeamAbilityDeckCheckBoxUI> TeamAbilityDeckCheckBoxUI::Show(const Text& title, StringId desc,
                                                               const std::vector<std::string>& rows, bool asks) {
  auto box = MainUI::ActiveUI<TeamAbilityDeckCheckBoxUI>(UI::TeamAbilityDeckCheckBoxUI,
                                                         "TeamManage/TeamAbility/TeamAbilityDeckCheckBoxUI");
  if (!box) return {};
  UIUtil::SetLabel(box->label_Title, title);
  UIUtil::SetLabel(box->label_Desc, desc);
  // The number of labels is fixed by the popup, so spare ones are hidden and emptied: with four
  // labels and two rows, the last two disappear. Rows beyond the last label are not shown. `row`
  // goes up only in the second call, so both calls use the same index.
  for (int row = 0; const Ref<Label>& label : box->label_Ability) {
    UIUtil::SetActive(label, HasIndex(rows, row));
    UIUtil::SetLabel(label, AtOrEmpty(rows, row++));
  }
  box->go_TwoButton->SetActive(asks);
  box->go_OneButton->SetActive(!asks);
  // The popup has to be active before it can be filled, so an empty list closes it again here.
  if (rows.empty()) box->OnClose();
  return box;
}

void TeamAbilityDeckCheckBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Title, label_Desc, label_Ability, go_TwoButton, go_OneButton);
  METHOD(OnClickOK);
  METHOD(OnClickMove);
}

void TeamAbilityDeckCheckBoxUI::OnClickOK() {
  // Closes first, so that anything the callback opens comes after this popup has gone.
  OnClose();
  onClickOK.CallOnce();
}

// Leaves for another screen without running `onClickOK`, so the loss of the badges is not agreed
// to.
void TeamAbilityDeckCheckBoxUI::OnClickMove() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnClose();
  AppMove::Action(200, 10);
}
