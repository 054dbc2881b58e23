/*
 * Lets the user narrow the search of the chosen scout before sending him, and shows the total
 * price. The choices are kept in ScoutManager as option ids, where the sums and the dispatch
 * request find them. Open stores the caller's callback and fills the window. Each click on an
 * option then updates the stored id, the lock on the divisions if the league changed, and the
 * sums, in that order.
 */
#include "team/recruit/scouting/send/ScouterSendPopupUI.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "team/recruit/scouting/send/ScouterSendListItem.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/ScouterSendPopupUI", ScouterSendPopupUI)

using enum SCOUTER_OPTION_TYPE;
using Manage::Utility::GetMoneyText;

namespace {

// Shows the old price only when there is a saving: 900 instead of 1000 shows both, while equal
// sums, such as 0 and 0, hide the old one.
void ShowSum(const Ref<Label>& label, const Ref<Object>& oldPrice, int64_t sum, int64_t origin) {
  UIUtil::SetLabel(label, GetMoneyText(sum));
  UIUtil::SetLabel(oldPrice, "label_Price", GetMoneyText(origin));
  UIUtil::SetActive(oldPrice, sum < origin);
}

}  // namespace

void ScouterSendPopupUI::Open(Callback<> onOk) {
  auto popup = MainUI::ActiveUI<ScouterSendPopupUI>(UI::ScouterSendPopupUI, "PlayerRecruit/ScouterSendPopupUI");
  // Without a window there is nothing to fill, and onOk is dropped uncalled.
  if (!popup) return;
  popup->onOk = std::move(onOk);
  popup->Apply();
}

void ScouterSendPopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(sprite_Scouter, sprite_Cost, label_Name, label_Overall, label_Cost, label_Event, go_EventGroup, uiOptions,
         label_Gold, label_Cash, go_OriginGold, go_OriginCash);
  METHOD(OnOk);
}

void ScouterSendPopupUI::Init() {
  // The place of an item in uiOptions is the number of its type, which Apply and LockDivisions
  // rely on too.
  for (int type = 0; type < Count(uiOptions); ++type)
    uiOptions[type]->onClickScoutOption = {this, &ScouterSendPopupUI::OnClickScoutOption};
}

void ScouterSendPopupUI::Apply() {
  constexpr int kOptionSale = 926019;
  int kind = Scouts().selectedScouterIndex, sale = Scouts().scoutEventInfo.scoutOptionSalePer;
  ScoutPrice price = Scouts().DispatchPrice(kind);
  UIUtil::SetSprite(sprite_Scouter, ScoutManager::IconOf(kind));
  UIUtil::SetLabel(label_Name, ScoutManager::NameOf(kind));
  UIUtil::SetLabel(label_Overall, ScoutManager::OverallOf(kind));
  UIUtil::SetSprite(sprite_Cost, price.icon());
  UIUtil::SetLabel(label_Cost, GetMoneyText(price.amount));
  UIUtil::SetActive(go_EventGroup, sale > 0);
  UIUtil::SetLabel(label_Event, Manage::Utility::GetStringFormat(kOptionSale, sale));
  for (int type = 0; type < Count(uiOptions); ++type) uiOptions[type]->Apply(SCOUTER_OPTION_TYPE(type));
  // Has to follow the loop above, because each item's Apply removes its lock.
  LockDivisions();
  // Comes last, since LockDivisions may have cleared the division, which counts towards the sums.
  SetCostInfo();
}

void ScouterSendPopupUI::OnClickScoutOption(SCOUTER_OPTION_TYPE type, int togIndex) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  const ManageScoutOptionData* option = ManageScoutOptionTBL::GetScoutOptionData(type, togIndex);
  // Stores the id of the row, not the number of the toggle. Toggle 0 finds no row, so "all" is
  // stored as 0.
  At(Scouts().selectedScouterOptionState, type) = option ? option->scoutOptionID : 0;
  // Checks the league only after its new id has been stored, because LockDivisions reads it from
  // the manager.
  if (type == eSOT_LEAGUE) LockDivisions();
  SetCostInfo();
}

/// In the edition `QSL`, each division belongs to a league. So when the user chooses a league, the division has to be
/// chosen again; without a league none can be chosen.
void ScouterSendPopupUI::LockDivisions() {
  // In other editions the division doesn't depend on the league, so it keeps its choice and is
  // never locked here.
  if (!Config::isQSL()) return;
  At(Scouts().selectedScouterOptionState, eSOT_DIVISION) = 0;
  // Resets the toggles to match the id just cleared, and removes the lock; so the lock is set
  // after this. If the user goes from one league to another, the division is back at "all" and
  // open; if he goes back to all leagues, it is locked.
  At(uiOptions, eSOT_DIVISION)->Apply(eSOT_DIVISION);
  At(uiOptions, eSOT_DIVISION)->SetLockGroup(At(Scouts().selectedScouterOptionState, eSOT_LEAGUE) == 0);
}

void ScouterSendPopupUI::SetCostInfo() {
  // Gold and cash are summed separately, because the scout and the options can be paid in
  // different money.
  ScoutCost cost = Scouts().Cost(), origin = Scouts().OriginCost();
  ShowSum(label_Gold, go_OriginGold, cost.gold, origin.gold);
  ShowSum(label_Cash, go_OriginCash, cost.cash, origin.cash);
}
