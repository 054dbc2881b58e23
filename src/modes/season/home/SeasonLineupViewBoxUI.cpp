/*
 * Extends the lineup box with what a season needs: how many players are in a slump or tired, and
 * buttons that spend items to help them. `Init` creates `setInfo`, which holds the display
 * settings and the user's selection, so it must run before players are shown or recovered.
 * `ShowPlayers` refreshes counts, stock and list. The two buttons share `Recover`, which checks
 * selection and stock and then calls the callback that the opener has set; the box itself changes
 * neither cards nor items.
 */
#include "modes/season/home/SeasonLineupViewBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "modes/season/Recovery.h"
#include "modes/season/SeasonManager.h"
#include "team/lineupview/LineupViewPlayerListUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/items/ItemData.h"
#include "user/items/ItemManager.h"

TEMPLATE("BoxUI/SeasonLineupViewBoxUI", SeasonLineupViewBoxUI)

using namespace Manage::Utility;

namespace {

constexpr int kMostShown = 99;

int CountThose(const Roster::Cards& cards, bool (*test)(const PlayerBase&)) {
  // Empty places in the roster are skipped, as the test needs a card to look at.
  return std::ranges::count_if(cards, [&](const auto& card) { return card && test(*card); });
}

void ShowStock(ITEM_EFFECT_CATEGORY category, const Ref<Label>& label, const Ref<Button>& button) {
  int owned = GetMyItemCount(category);
  // Only the label is capped: with 120 items it reads 99, while the button goes by the real number
  // and is disabled at 0.
  UIUtil::SetLabel(label, std::to_string(std::min(owned, kMostShown)));
  UIUtil::SetButtonEnable(button, owned > 0);
}

}  // namespace

Ref<SeasonLineupViewBoxUI> SeasonLineupViewBoxUI::Open(int rosterNo) {
  auto box = MainUI::ActiveUI<SeasonLineupViewBoxUI>(UI::SeasonLineupViewBox, "BoxUI/SeasonLineupViewBoxUI");
  // The box is already active when it gets its roster. Its callbacks are still the caller's to
  // set.
  if (box) box->Apply(rosterNo);
  return box;
}

Ref<SeasonLineupViewBoxUI> SeasonLineupViewBoxUI::Refresh() {
  // Hands out the box only while it is open, and an empty reference otherwise. It doesn't reload
  // anything itself.
  if (!MainUI::IsActiveUI(UI::SeasonLineupViewBox)) return {};
  return MainUI::GetUI<SeasonLineupViewBoxUI>(UI::SeasonLineupViewBox);
}

void SeasonLineupViewBoxUI::Describe(Fields& f) {
  LineupViewBoxUI::Describe(f);
  FIELDS(label_MinCondition, label_MinStamina, label_CouditionItemCount, label_StaminaItemCount,
         buttonEx_CouditionEnable, buttonEx_StaminaEnable, goStaminaRoot);
  METHOD(OnClickConditionUp);
  METHOD(OnClickStaminaUp);
}

void SeasonLineupViewBoxUI::Init() {
  // `MultyToggle` lets several players be chosen, which is why `Recover` works with a list.
  setInfo.emplace(LineupView::ContentsType::Season, false, LineupBoxSetInfo::SelectType::MultyToggle);
  setInfo->SetDHTypeByTeamNo(UserBase::Inst().TeamNo(), false);
}

void SeasonLineupViewBoxUI::ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) {
  constexpr StringId kInASlump{911181}, kTired{911182};
  UIUtil::SetLabel(label_MinCondition, GetStringFormat(kInASlump, CountThose(cards, Season::Recovery::IsInASlump)));
  UIUtil::SetLabel(label_MinStamina, GetStringFormat(kTired, CountThose(cards, Season::Recovery::IsTired)));
  ShowStock(ITEM_EFFECT_CATEGORY::Condition, label_CouditionItemCount, buttonEx_CouditionEnable);
  ShowStock(ITEM_EFFECT_CATEGORY::StaminaItem, label_StaminaItemCount, buttonEx_StaminaEnable);
  // The stamina controls belong to the pitchers' view and are hidden in the other.
  UIUtil::SetActive(goStaminaRoot, setInfo->isPitcherType());
  uiLineupList->Apply(*setInfo, cards, staffs, &SeasonManager::Inst().userTeam()->recordInfo, true, true);
}

void SeasonLineupViewBoxUI::Recover(ITEM_EFFECT_CATEGORY category, const SeasonHomeActions::Recovery& request,
                                    StringId tooFew) {
  if (Ptr<ItemData> item = ItemManager::Inst().GetItemByEffCategory(category)) {
    AppSound::PlayUISound(UIEffectSound::Ok);
    const std::vector<int>& chosen = setInfo->selPlayers;
    // With nobody chosen, the button does nothing beyond its sound; no message follows.
    if (chosen.empty()) return;
    // Each chosen player costs one item. Three players and a stack of 3 send the request; with a
    // stack of 2, or no item at all, the message below appears instead.
    if (item->nStackCount >= Count(chosen)) return request(chosen, item->nUniqueID);
  }
  MessageUI::ActiveBriefly(tooFew);
}

void SeasonLineupViewBoxUI::OnClickConditionUp() {
  constexpr StringId kTooFewCondition{911187};
  Recover(ITEM_EFFECT_CATEGORY::Condition, onRecoveryCondition, kTooFewCondition);
}

void SeasonLineupViewBoxUI::OnClickStaminaUp() {
  constexpr StringId kTooFewStamina{911188};
  Recover(ITEM_EFFECT_CATEGORY::StaminaItem, onRecoveryStamina, kTooFewStamina);
}

void SeasonLineupViewBoxUI::OnClose() {
  // Listeners are told before the base class closes the box.
  RefreshUI::Action(RefreshType::Season_LineupView_Close);
  LineupViewBoxUI::OnClose();
}
