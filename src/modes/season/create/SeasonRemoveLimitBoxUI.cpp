/*
 * Compares what the user owns of the item that ends the wait with its price from the constants
 * table. `SetItemInfo` fills the box when it opens and again on each `Shop_Close` refresh, which
 * `Init` registers and `Clear` removes under the same key. `OnOk` checks the count anew and only
 * raises an action, so nothing is spent here.
 */
#include "modes/season/create/SeasonRemoveLimitBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemData.h"
#include "user/items/ItemManager.h"

TEMPLATE("Season/SeasonRemoveLimitBoxUI", SeasonRemoveLimitBoxUI)

namespace {

constexpr const char* kSeasonResetTicketRefresh = "SeasonResetTicket";

ItemUnit Price() {
  return {GameCommonTBL::GetData(GameCommonData::SEASON_CREATE_ITEM_ID),
          GameCommonTBL::GetData(GameCommonData::SEASON_CREATE_ITEM_COUNT)};
}

int Owned() { return ItemManager::Inst().GetItemCount(Price().itemID); }

}  // namespace

void SeasonRemoveLimitBoxUI::Open() {
  auto box = MainUI::ActiveUI<SeasonRemoveLimitBoxUI>(UI::SeasonRemoveLimitBoxUI, "Season/SeasonRemoveLimitBoxUI");
  if (box) box->SetItemInfo();
}

void SeasonRemoveLimitBoxUI::Describe(Fields& f) {
  FIELDS(label_ItemInfo, goItem);
  METHOD(OnOk);
  METHOD(OnClose);
}

void SeasonRemoveLimitBoxUI::Init() {
  RefreshUI::Register(kSeasonResetTicketRefresh, RefreshType::Shop_Close, {this, &SeasonRemoveLimitBoxUI::SetItemInfo});
}

void SeasonRemoveLimitBoxUI::Clear() { RefreshUI::Remove(kSeasonResetTicketRefresh); }

bool SeasonRemoveLimitBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  OnClose();
  return true;
}

void SeasonRemoveLimitBoxUI::SetItemInfo() {
  Unit::ItemUnitUI::Apply(goItem, Price());
  // The trailing tag colours the rest of the label: 3 owned at a price of 5 gives
  // `[F96767]3[-][E6E6E6] / 5`.
  std::string owned = Format(Owned() < Price().itemCount ? "[F96767]{0}[-][E6E6E6]" : "{0}", Owned());
  UIUtil::SetLabel(label_ItemInfo, Format("{0} / {1}", owned, Price().itemCount));
}

void SeasonRemoveLimitBoxUI::OnOk() {
  constexpr StringId kTooFewItems{911254};
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Owning exactly the price is enough.
  if (Owned() >= Price().itemCount) return RefreshUI::Action(RefreshType::Season_Remove_Limit);
  MessageUI::Active(kTooFewItems);
  OnClose();
}
