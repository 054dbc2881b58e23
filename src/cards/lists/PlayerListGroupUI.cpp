/*
 * Keeps the cards, their order and the selection apart from the rows, because a row is refilled
 * with another card as the list scrolls. `Apply` replaces the cards, sorts them and sets the
 * selection; the scroll view then asks `SetWrapContent` to fill a row from `playerList_` by index.
 * The selection is a list of unique ids in `lstSelectIdx`, so it survives sorting and scrolling,
 * and `SetSelectedUI` copies it to the rows in use. Code that changes the selection has to follow
 * up with `SetSelectedUI` and `CheckAll`, or the check marks and the toggle fall behind.
 */
#include "cards/lists/PlayerListGroupUI.h"

#include "app/sound/AppSound.h"
#include "cards/lists/ListTypePlayerCardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerListGroupUI", PlayerListGroupUI)

namespace {

using CardRow = ListTypePlayerCardUI;

// `handler` is the name under which the heading's click is registered, `caption` the string id of
// its text, and `order` the comparer for an unreversed sort.
struct Column {
  const char* handler;
  int caption;
  CardRow::CardComparer* order;
};

/// The columns, indexed by `Type`.
constexpr Column kColumns[] = {
    {"OnClickSortTeam", 925804, CardRow::AscCompareByTeam},
    {"OnClickSortYear", 925805, CardRow::AscCompareByYear},
    {"OnClickSortName", 925806, CardRow::AscCompareByName},
    {"OnClickSortOverRall", 925807, CardRow::AscCompareByOverRall},
    {"OnClickSortEnchant", 925808, CardRow::AscCompareByEnchant},
    {"OnClickSortPosition", 925809, CardRow::AscCompareByPosition},
    {"OnClickSortTraining", 925640, CardRow::AscCompareByTrainingCount},
    {"OnClickSortPrice", 925812, CardRow::AscCompareByPrice},
    {"OnClickSortLock", 925813, CardRow::AscCompareByLocked},
    {"OnClickSortPlayStyle", 925835, CardRow::AscCompareByPlayStyle},
    {"OnClickSortSkillCount", 925815, CardRow::AscCompareBySkill},
    {"OnClickSortEquipCount", 925814, CardRow::AscCompareByEquipCount},
};

constexpr int wrapCount = 10;

}  // namespace

void PlayerListGroupUI::Describe(Fields& f) {
  FIELDS(toggle_AllCheck, uiScrollView, uiSortList, infoGroupA, infoGroupB, sprite_ActiveInfoBtn);
  METHOD(OnClickAllCheck);
  METHOD(OnClickCardInfoGroup);
  for (int key = 0; key < Count(kColumns); ++key) {
    // `key` is captured by value, so each handler keeps its own column after the loop has moved
    // on.
    f(kColumns[key].handler, this, [this, key] { OnSort(static_cast<Type>(key)); });
  }
}

void PlayerListGroupUI::Init() {
  SetStaticUI();
  uiScrollView->MakeGameObjectPool(wrapCount, 5);
  // Rows get their content through this callback, so it must be set before `Apply` hands over
  // cards.
  uiScrollView->onWrapUpdate = {this, &PlayerListGroupUI::SetWrapContent};
}

void PlayerListGroupUI::SetStaticUI() {
  constexpr StringId kSelect{922012};
  UIUtil::SetLabel(object(), "Label_Desc_Select", kSelect);
  uiSortTypeList.clear();
  for (int key = 0; key < Count(kColumns); ++key) {
    uiSortTypeList.emplace_back(uiSortList[key], StringId{kColumns[key].caption});
  }
}

void PlayerListGroupUI::Apply(CardList players, PlayerListOptions options) {
  // Drops the old selection too, so that no id of an earlier list is counted against the new one.
  ClearPlayers();
  options_ = options;
  playerList_ = std::move(players);
  // The cards must not be null. If two share an id, the map keeps the first.
  for (const auto& card : playerList_) byUniqueID_.emplace(card->uniqueID, card);
  Sort(sortType, sortLesser);
  Apply_CardInfoGroup(cardInfoGroup);
  // `startSelect` has no effect without `useAllSelect`; the selection then starts empty.
  SetChildCheckBtnState(options.startSelect && options.useAllSelect);
  UIUtil::SetActive(toggle_AllCheck, options.useAllSelect);
  CheckAll();
}

PlayerListGroupUI::View PlayerListGroupUI::view() const {
  return {sortType, sortLesser, uiScrollView->scrollView()->offset()};
}

void PlayerListGroupUI::Restore(const View& view) {
  // Sorting resets the scroll position, so the offset has to be set after it.
  Sort(view.sortType, view.sortLesser);
  uiScrollView->scrollView()->SetOffset(view.place);
}

void PlayerListGroupUI::ClearPlayers() {
  playerList_.clear();
  byUniqueID_.clear();
  lstSelectIdx.clear();
  uiScrollView->SetWrapContents(0);
  uiScrollView->ResetPosition();
}

void PlayerListGroupUI::Adjust(const CardList& players) {
  for (const auto& card : players) {
    auto known = byUniqueID_.find(card->uniqueID);
    // Skips cards that aren't in the list, and those whose object is the listed one already.
    if (known == byUniqueID_.end() || known->second == card) continue;
    std::ranges::replace(playerList_, known->second, card);
    // The map entry has to change last, since `replace` looks for the old pointer through it.
    known->second = card;
  }
  // Runs even if no pointer was replaced, because a listed card may have been changed in place.
  uiScrollView->SortBasedOnScrollMovement();
}

void PlayerListGroupUI::Adjust(const Ptr<PlayerBase>& pb) {
  if (pb) Adjust(CardList{pb});
}

void PlayerListGroupUI::SetWrapContent(Object& row, int, int realIndex) {
  Ref<CardRow> item = row.Get<CardRow>();
  if (!item || !HasIndex(playerList_, realIndex)) return;
  item->Apply(playerList_[realIndex]);
  item->SetSlotNo(realIndex);
  item->SetCheckActive(IsSelected(item->uniqueID()));
  item->SetDetailActive(options_.bDetail);
  item->SetInfoGroup(cardInfoGroup);
  // A reused row may still hold handlers from an earlier fill, so they are cleared before the
  // options decide whether to set new ones.
  item->onClickUID = nullptr;
  item->onClickDetail = nullptr;
  if (!options_.useSelect) return;
  item->onClickUID = {this, &PlayerListGroupUI::OnClickPlayerCard};
  item->onClickDetail = {this, &PlayerListGroupUI::OnClickPlayerDetail};
}

std::vector<Ref<CardRow>> PlayerListGroupUI::playerCards() const { return uiScrollView->ShownItems<CardRow>(); }

Ptr<PlayerBase> PlayerListGroupUI::GetPlayerData(int UID) const {
  auto found = byUniqueID_.find(UID);
  return found != byUniqueID_.end() ? found->second : nullptr;
}

Ref<CardRow> PlayerListGroupUI::FindPlayerCard(int uID) const {
  for (const auto& row : playerCards()) {
    if (row->uniqueID() == uID) return row;
  }
  return {};
}

void PlayerListGroupUI::OnClickPlayerCard(int uID) {
  // With single selection the list is emptied first, so the removal below finds nothing and a
  // second click on a card leaves it selected. With 7 selected, a click on 7 gives {7} and true
  // here, but {} and false with multiple selection.
  if (!options_.useMultiSelect) lstSelectIdx.clear();
  bool isSelected = !RemoveSelectUID(uID);
  if (isSelected) lstSelectIdx.push_back(uID);
  SetSelectedUI();
  CheckAll();
  onClickPlayerCard(uID, isSelected);
}

void PlayerListGroupUI::OnClickAllCheck() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (options_.useAllSelect) AllCheck(toggle_AllCheck->value());
}

void PlayerListGroupUI::AllCheck(bool active) {
  SetChildCheckBtnState(active);
  CheckAll();
  onAllCheck(active);
}

void PlayerListGroupUI::SetAllCheckBtnState(bool state) {
  if (toggle_AllCheck) toggle_AllCheck->SetQuietly(state);
}

void PlayerListGroupUI::SetChildCheckBtnState(bool state) {
  lstSelectIdx.clear();
  if (state) {
    for (const auto& card : playerList_) lstSelectIdx.push_back(card->uniqueID);
  }
  SetSelectedUI();
}

void PlayerListGroupUI::SetSelectedUI() {
  for (const auto& row : playerCards()) row->SetCheckActive(IsSelected(row->uniqueID()));
}

void PlayerListGroupUI::CheckAll() {
  // Comparing sizes is enough as long as an id is selected at most once. An empty list counts as
  // not fully selected.
  SetAllCheckBtnState(!playerList_.empty() && lstSelectIdx.size() == playerList_.size());
}

CardList PlayerListGroupUI::GetSelPlayerList() const {
  CardList selected;
  for (int uID : lstSelectIdx) {
    // Ids without a card are skipped, so the result can be shorter than `GetSelPlayerCount` says.
    if (Ptr<PlayerBase> card = GetPlayerData(uID)) selected.push_back(std::move(card));
  }
  return selected;
}

bool PlayerListGroupUI::GetSelPlayerLockCount(bool bLock) const {
  // With nothing selected this is false for either value of `bLock`.
  return std::ranges::any_of(GetSelPlayerList(), [&](const auto& card) { return card->isLock == bLock; });
}

bool PlayerListGroupUI::GetSelPlayerRosterCount() const {
  // An empty selection gives true.
  return std::ranges::none_of(GetSelPlayerList(), [](const auto& card) { return card->IsIncludeToRoster(); });
}

bool PlayerListGroupUI::GetIsMyPlayer() const {
  return std::ranges::any_of(GetSelPlayerList(), [](const auto& card) { return card->isMyPlayer; });
}

void PlayerListGroupUI::OnSort(Type type) {
  // A new column starts unreversed, and further clicks on it alternate. From the initial
  // `OverRall` and false, a click on that heading gives true, and the next one false again.
  if (type != Type::None) Sort(type, type == sortType && !sortLesser);
}

void PlayerListGroupUI::Sort(Type type, bool lesser) {
  sortType = type;
  sortLesser = lesser;
  // `Type` values from `Team` to `Equip` are 0 to 11 and match the table. `Checked` and `Max` lie
  // beyond it, so for them the cards keep their present order.
  if (HasIndex(kColumns, ToInt(type))) ::Sort(playerList_, kColumns[ToInt(type)].order);
  if (type == Type::None) ::Sort(playerList_, CardRow::AscCompareByPlayerID);
  // Reversing the sorted list also reverses cards that compare equal.
  if (lesser) std::ranges::reverse(playerList_);
  SortBarListActive(type, lesser);
  uiScrollView->ResetPosition();
  uiScrollView->SetWrapContents(Count(playerList_));
}

void PlayerListGroupUI::SortBarListActive(Type type, bool lesser) {
  // `Type::None` is -1 and matches no heading, so they are all shown as inactive.
  for (int key = 0; key < Count(uiSortTypeList); ++key) uiSortTypeList[key].Apply(key == ToInt(type), lesser);
}

void PlayerListGroupUI::OnClickCardInfoGroup() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Apply_CardInfoGroup(Other(cardInfoGroup));
}

void PlayerListGroupUI::Apply_CardInfoGroup(CardInfoGroup group) {
  cardInfoGroup = group;
  UIUtil::SetActive(infoGroupA, group == CardInfoGroup::TypeA);
  UIUtil::SetActive(infoGroupB, group == CardInfoGroup::TypeB);
  UIUtil::SetActive(sprite_ActiveInfoBtn, group == CardInfoGroup::TypeB);
  // This reaches the rows in use; rows filled later take the group from `cardInfoGroup` in
  // `SetWrapContent`.
  for (const auto& row : playerCards()) row->SetInfoGroup(group);
}
