/*
 * Runs the list of cards to trade in, with its two menus and its hints for when there are no
 * cards. It holds no cards itself: the owner passes in counts, fills each cell through `onFill`,
 * and reads `filter` and `sort` when `onMenuChanged` fires. `Init` must come first, since it sets
 * up the menus and cells for players or staff.
 */
#include "economy/trade/widgets/TradeListUI.h"

#include "app/frame/AppScene.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/growth/widgets/PlayerListMenu.h"
#include "ui/lists/MenuListUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TradeListUI)

static std::vector<Text> Texts(std::initializer_list<int> ids) {
  std::vector<Text> texts;
  for (int id : ids) texts.push_back(StringId{id});
  return texts;
}

void TradeListUI::Describe(Fields& f) {
  FIELDS(menuFilter, menuSort, cellTemplate, EmptyGroup, btn_Scout, scroll, cells, label_Title, label_Desc,
         label_Guide);
  METHOD(OnClickScout);
  METHOD(OnClickShop);
}

void TradeListUI::Init(Trade::StateType type) {
  constexpr StringId kSpareStaff{941031}, kSparePlayers{925704};
  // Managers and coaches share the staff menus; the flag is kept for the choice of shop page in
  // `OnClickShop`.
  isStaff_ = type != Trade::StateType::Player;
  UIUtil::SetLabel(label_Title, isStaff_ ? kSpareStaff : kSparePlayers);
  btn_Scout->SetActive(!isStaff_);
  // The entries must keep the order of the tab's enumeration, because `filter` and `sort` return
  // the selected index as its value. For players that is all, pitchers, batters.
  menuFilter->SetEntries(isStaff_ ? Texts({941018, 941014, 941015, 941016, 941017}) : Texts({925727, 925728, 925729}));
  menuSort->SetEntries(isStaff_ ? Texts({941010, 941011, 941012, 941013}) : Texts({925519, 925518, 925725, 925726}));
  if (!isStaff_) menuSort->Select(ToInt(TeamManage::PlayerTrade::PlayerSortType::HighOverall));
  for (const Ref<PlayerListMenu>& menu : {menuFilter, menuSort}) {
    menu->onClick = {this, [this, menu](int index) {
                       // Selected before the callback, so that a listener that reads `filter` or
                       // `sort` gets the new choice.
                       menu->Select(index);
                       onMenuChanged();
                     }};
  }
  cells->rowTemplate = cellTemplate;
  cells->onFill = {this, [this](Object& cell, int, int index) { onFill(cell, index); }};
}

void TradeListUI::SetCandidates(Trade::StateType type, int count) {
  // By tab.
  constexpr std::array kHints{823103, 941007, 941009}, kWhenEmpty{925254, 941006, 941008};
  // The tab is the index: `Coach`, the third, gets 941009 here and 941008 as its guide.
  UIUtil::SetLabel(label_Desc, StringId{At(kHints, type)});
  UIUtil::SetLabel(label_Guide, StringId{At(kWhenEmpty, type)});
  EmptyGroup->SetActive(count == 0);
  for (const auto& menu : {menuFilter, menuSort}) menu->object().Get<Unit::MenuListUI>()->SetEnable(count > 0);
}

// For a new selection of cards, hence the return to the top. `Redraw` keeps both the count and the
// scroll position.
void TradeListUI::Show(int count) {
  cells->SetCount(count);
  scroll->ResetPosition();
}

void TradeListUI::Redraw() { cells->Refill(); }

int TradeListUI::filter() const { return menuFilter->selected(); }

int TradeListUI::sort() const { return menuSort->selected(); }

void TradeListUI::OnClickScout() { AppScene::ForceLoad(SceneType::PlayerRecruitScene); }

void TradeListUI::OnClickShop() {
  constexpr int kPlayerPacks = 0, kStaffPacks = 1;
  ShopPopUp::Open(GoodsCategory::DraftPack, isStaff_ ? kStaffPacks : kPlayerPacks);
}
