/*
 * Shows the cards that can be given in a trade, for players and staff alike, without knowing the
 * cards themselves. Init sets up menus and cells for one kind, SetCandidates adapts the hints to
 * the tab, and Show sets the number of cells. The owner keeps the card list: it fills each cell
 * through onFill, and on onMenuChanged it reads filter() and sort() and calls Show again.
 */
#include "team/trade/widgets/TradeListUI.h"

#include "app/frame/AppScene.h"
#include "cards/lists/PlayerListMenu.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/lists/MenuListUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TradeListUI)

// The texts in the two menus, in the order of the enumerations that `filter` and `sort` return.

static std::vector<Text> Filters(bool isStaff) {
  constexpr StringId kAllStyles{941018}, kRed{941014}, kBlue{941015}, kGreen{941016}, kYellow{941017};
  constexpr StringId kAllPlayers{925727}, kPitchers{925728}, kBatters{925729};
  if (isStaff) return {kAllStyles, kRed, kBlue, kGreen, kYellow};
  return {kAllPlayers, kPitchers, kBatters};
}

static std::vector<Text> Orders(bool isStaff) {
  constexpr StringId kHighestGrade{941010}, kLowestGrade{941011}, kNewestStaff{941012}, kOldestStaff{941013};
  constexpr StringId kLowestOverall{925519}, kHighestOverall{925518}, kNewestPlayers{925725}, kOldestPlayers{925726};
  if (isStaff) return {kHighestGrade, kLowestGrade, kNewestStaff, kOldestStaff};
  return {kLowestOverall, kHighestOverall, kNewestPlayers, kOldestPlayers};
}

void TradeListUI::Describe(Fields& f) {
  FIELDS(menuFilter, menuSort, cellTemplate, EmptyGroup, btn_Scout, scroll, cells, label_Title, label_Desc,
         label_Guide);
  METHOD(OnClickScout);
  METHOD(OnClickShop);
}

void TradeListUI::Init(Trade::StateType type) {
  constexpr StringId kSpareStaff{941031}, kSparePlayers{925704};
  isStaff_ = type != Trade::StateType::Player;
  UIUtil::SetLabel(label_Title, isStaff_ ? kSpareStaff : kSparePlayers);
  btn_Scout->SetActive(!isStaff_);
  menuFilter->SetEntries(Filters(isStaff_));
  menuSort->SetEntries(Orders(isStaff_));
  // The first entry for players is the lowest overall, so the highest is selected here; the staff
  // menu already begins with the highest grade.
  if (!isStaff_) menuSort->Select(ToInt(TeamManage::PlayerTrade::PlayerSortType::HighOverall));
  for (const Ref<PlayerListMenu>& menu : {menuFilter, menuSort}) {
    // The menu is captured by value, as the list that the loop runs over is gone when a click
    // comes. Select precedes onMenuChanged because the owner reads the new entry from filter() and
    // sort() during that call.
    menu->onClick = {this, [this, menu](int index) {
                       menu->Select(index);
                       onMenuChanged();
                     }};
  }
  cells->rowTemplate = cellTemplate;
  // onFill is looked up at each call, not copied, so the owner may set it after Init.
  cells->onFill = {this, [this](Object& cell, int, int index) { onFill(cell, index); }};
}

void TradeListUI::SetCandidates(Trade::StateType type, int count) {
  constexpr StringId kForThreeCards{823103}, kForManagers{941007}, kForCoaches{941009};
  constexpr StringId kNoOtherPlayers{925254}, kNoSpareManagers{941006}, kNoSpareCoaches{941008};
  // Both tables are indexed by the tab, so their entries must keep the order of Trade::StateType.
  constexpr std::array kHints{kForThreeCards, kForManagers, kForCoaches};
  constexpr std::array kWhenEmpty{kNoOtherPlayers, kNoSpareManagers, kNoSpareCoaches};
  UIUtil::SetLabel(label_Desc, At(kHints, type));
  UIUtil::SetLabel(label_Guide, At(kWhenEmpty, type));
  EmptyGroup->SetActive(count == 0);
  for (const auto& menu : {menuFilter, menuSort}) menu->object().Get<Unit::MenuListUI>()->SetEnable(count > 0);
}

void TradeListUI::Show(int count) {
  cells->SetCount(count);
  scroll->ResetPosition();
}

// Unlike Show, this does not reset the scroll position, so marking a card far down does not send
// the user back to the top.
void TradeListUI::Redraw() { cells->Refill(); }

int TradeListUI::filter() const { return menuFilter->selected(); }

int TradeListUI::sort() const { return menuSort->selected(); }

void TradeListUI::OnClickScout() { AppScene::ForceLoad(SceneType::PlayerRecruitScene); }

void TradeListUI::OnClickShop() {
  constexpr int kPlayerPacks = 0, kStaffPacks = 1;
  ShopPopUp::Open(GoodsCategory::DraftPack, isStaff_ ? kStaffPacks : kPlayerPacks);
}
