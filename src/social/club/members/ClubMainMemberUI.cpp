#include "social/club/members/ClubMainMemberUI.h"

#include "cards/lists/PlayerListMenu.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/members/ClubMemberControllItemUI.h"
#include "social/club/members/MemberOrder.h"

TEMPLATE("Club/House/MemberUI", ClubMainMemberUI)

namespace {

using Club::Utility::SortType;

struct Filter {
  ClubMemberLevel level;
  int name;
};
constexpr Filter kFilters[] = {{ClubMemberLevel::None, 970308},
                               {ClubMemberLevel::Manager, 970309},
                               {ClubMemberLevel::HeadCoach, 970310},
                               {ClubMemberLevel::Coach, 970311},
                               {ClubMemberLevel::Athlete, 970312}};

struct Order {
  SortType key;
  bool isHighFirst;
  int name;
};
constexpr Order kOrders[] = {{SortType::WeekExp, true, 970314}, {SortType::WeekExp, false, 970313},
                             {SortType::AccExp, true, 970316},  {SortType::AccExp, false, 970315},
                             {SortType::Overall, true, 970318}, {SortType::Overall, false, 970317}};
constexpr int kFirstOrder = 2;

std::vector<Text> NamesOf(const auto& entries) {
  std::vector<Text> names;
  for (const auto& entry : entries) names.push_back(StringId{entry.name});
  return names;
}

}  // namespace

void ClubMainMemberUI::Describe(Fields& f) { FIELDS(myUserItem, unit_FilterMenu, unit_SortMenu, scroll, rows); }

void ClubMainMemberUI::Init() {
  unit_FilterMenu->SetEntries(NamesOf(kFilters));
  unit_FilterMenu->onClick = {this, &ClubMainMemberUI::OnFilter};
  unit_SortMenu->SetEntries(NamesOf(kOrders));
  unit_SortMenu->Select(kFirstOrder);
  unit_SortMenu->onClick = {this, &ClubMainMemberUI::OnSort};
  myUserItem->onControll = {this, [this](ClubMemberControllMenuType type, int key) { onMemeberControll(type, key); }};
  rows->onFill = {this, &ClubMainMemberUI::Fill};
}

void ClubMainMemberUI::Refresh() {
  myUserItem->Apply(ClubManager::Inst().myMemberInfo);
  makeMembers = Club::Utility::FliterList(ClubManager::Inst().members().lstUsers,
                                          At(kFilters, unit_FilterMenu->selected()).level);
  const Order& order = At(kOrders, unit_SortMenu->selected());
  Club::Utility::MultiCompare(makeMembers, order.key, order.isHighFirst);
  rows->SetCount(Count(makeMembers));
}

void ClubMainMemberUI::OnFilter(int index) {
  unit_FilterMenu->Select(index);
  scroll->ResetPosition();
  Refresh();
}

void ClubMainMemberUI::OnSort(int index) {
  unit_SortMenu->Select(index);
  scroll->ResetPosition();
  Refresh();
}

void ClubMainMemberUI::Fill(Object& row, int /*place*/, int index) {
  auto item = row.Get<ClubMemberControllItemUI>();
  item->Apply(At(makeMembers, index));
  item->onControll = {this, [this](ClubMemberControllMenuType type, int key) { onMemeberControll(type, key); }};
}
