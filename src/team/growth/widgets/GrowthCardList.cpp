/*
 * Lists a growth tab's cards through callbacks that the tab passes to Initialize. Refresh fetches,
 * sorts and arranges the cards in lstPlayer, and FillCell then draws cells from that list by
 * index. A choice by the user reloads the list and informs the tab; a tab that moves the menus
 * itself must call Reload afterwards.
 */
#include "team/growth/widgets/GrowthCardList.h"

#include "cards/lists/PlayerListMenu.h"
#include "cards/rosters/RosterManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GrowthCardList)

std::vector<GrowthCardList::SortOption> GrowthCardList::SortOption::ByPriceAndOverall() {
  constexpr StringId kHighestPrice{925601}, kLowestPrice{925602}, kHighestOverall{925518}, kLowestOverall{925519};
  using namespace Manage::Utility;
  return {{kHighestPrice, CompareByPrice},
          {kLowestPrice, CompareByPrice_Down},
          {kHighestOverall, CompareByOverRall},
          {kLowestOverall, CompareByOverRall_Down}};
}

void GrowthCardList::Describe(Fields& f) {
  FIELDS(menuCategory, menuSort, go_AutoSelect, cellTemplate, scroll, cells, label_Empty, label_Desc, label_Count,
         emptyText, onAutoSelect);
  METHOD(OnClickAutoSelect);
}

void GrowthCardList::Initialize(Source source) {
  constexpr StringId kRosterA{925801}, kRosterB{925802}, kReserves{925803};
  source_ = std::move(source);
  // The cells need their template and fill function before Refresh gives them a count.
  cells->rowTemplate = cellTemplate;
  cells->onFill = {this, &GrowthCardList::FillCell};
  menuCategory->onClick = {this, &GrowthCardList::OnSelectCategory};
  menuSort->onClick = {this, &GrowthCardList::OnSelectSort};
  SetActive_MenuCategory(true);
  menuCategory->SetEntries({kRosterA, kRosterB, kReserves});
  SetSorts(source_.sorts);
  SetEmptyText();
  // Each category with cards replaces the previous choice, so the preferred one comes last: roster
  // A wins if it has cards, then roster B, then the reserves.
  for (Category category : {Category::NonRoster, Category::RosterB, Category::RosterA}) {
    if (!source_.cards(category).empty()) SelectCategory(category);
  }
}

// Menu entries count from 0, categories from 1: entry 1 is category 2, roster B. SelectCategory
// does the reverse.
GrowthCardList::Category GrowthCardList::category() const { return Category{menuCategory->selected() + 1}; }

int GrowthCardList::sort() const { return menuSort->selected(); }

void GrowthCardList::SelectCategory(Category category) { menuCategory->Select(ToInt(category) - 1); }

void GrowthCardList::SelectSort(int index) { menuSort->Select(index); }

void GrowthCardList::SetSorts(std::vector<SortOption> sorts) {
  source_.sorts = std::move(sorts);
  std::vector<Text> names;
  for (const SortOption& option : source_.sorts) names.push_back(option.name);
  // The names keep the order of the sorts, so the menu's index also finds the comparer in Refresh.
  menuSort->SetEntries(std::move(names));
}

void GrowthCardList::SetActive_MenuCategory(bool active) {
  UIUtil::SetActive(menuCategory, active);
  go_AutoSelect->SetActive(!active);
}

void GrowthCardList::HideMenuCategory() { UIUtil::SetActive(menuCategory, false); }

void GrowthCardList::SetDesc(const Text& guideLine) { UIUtil::SetLabel(label_Desc, guideLine); }

void GrowthCardList::SetEmptyText(const Text& reason, const Ptr<PlayerBase>& target) {
  UIUtil::SetLabel(label_Empty, reason.empty() ? emptyText : reason);
  // Only Refresh compares the cards with the target, so a change here shows after the next one.
  target_ = target;
}

void GrowthCardList::Reload() {
  scroll->ResetPosition();
  Refresh();
}

void GrowthCardList::Refresh() {
  lstPlayer = source_.cards(category());
  Sort(lstPlayer, At(source_.sorts, sort()).compare);
  // The tab arranges after the sort, or the sort would undo its changes. Both must be done before
  // SetCount, since the cells read their cards by place in this list.
  source_.arrange(lstPlayer);
  cells->SetCount(Count(lstPlayer));
  UIUtil::SetLabel(label_Count, std::to_string(Count(lstPlayer)));
  // This also holds for a list without cards. If the target is the only card, the text appears
  // although the count says 1.
  UIUtil::SetActive(label_Empty, std::ranges::all_of(lstPlayer, [&](const auto& card) { return card == target_; }));
}

void GrowthCardList::Redraw() { cells->Refill(); }

void GrowthCardList::OnSelectCategory(int index) {
  // Without a valid roster B, the offer to buy it opens instead; the menu and the list stay as
  // they were.
  if (Category{index + 1} == Category::RosterB && !RosterManager::Inst().IsValidRoster(Roster::maxRosterNo)) {
    return TeamManage::Utility::Open_Buy_RosterB({this, &TeamManage::Utility::OnMsgRosterAdd});
  }
  menuCategory->Select(index);
  Reload();
  // Called after the reload, so that the tab finds the new cards in cards().
  source_.onMenuChanged();
}

void GrowthCardList::OnSelectSort(int index) {
  menuSort->Select(index);
  Reload();
  source_.onMenuChanged();
}

void GrowthCardList::FillCell(Object& cell, int /*place*/, int index) {
  Ref<GrowthCardItem> item = cell.Get<GrowthCardItem>();
  const Ptr<PlayerBase>& card = At(lstPlayer, index);
  item->ApplyPlayer(card);
  item->SetSelect(Card::SelectType::None);
  item->SetOnClickUID(source_.onClickCard);
  item->SetOnLongPress(&PlayerUpgradeSceneUI::OnClickPlayerDetail);
  // The tab's additions come last, because ApplyPlayer and SetSelect above reset the cell.
  source_.fill(*item, card);
}
