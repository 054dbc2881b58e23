/*
 * Sorts the cards it is given, shows them in recycled cells and keeps the unique id of the one
 * chosen. A tap on a cell changes the choice, refills the cells and then tells the owner through
 * onSelect.
 */
#include "team/recipes/LegendPlayerRegisterPossibleUI.h"

#include "cards/utility/CompareUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/recipes/LegendPlayerRegisterItemUI.h"

COMPONENT(LegendPlayerRegisterPossibleUI)

static int SortPlayer(const Ptr<PlayerBase>& a, const Ptr<PlayerBase>& b) {
  using namespace Manage::Utility;
  // The first comparison that isn't 0 decides, so the later ones only break ties.
  if (int order = CompareByRoster(b, a)) return order;
  if (int order = CompareByOverRall_Down(a, b)) return order;
  return ComparePlayerLatest(a, b);
}

void LegendPlayerRegisterPossibleUI::Describe(Fields& f) { FIELDS(scrollUI, wrapContent); }

void LegendPlayerRegisterPossibleUI::Init() {
  wrapContent->onFill = {this, &LegendPlayerRegisterPossibleUI::SetWrapContent};
}

void LegendPlayerRegisterPossibleUI::Apply(CardList cards) {
  lstPlayerBase = std::move(cards);
  Sort(lstPlayerBase, SortPlayer);
  // The old choice may not be in the new list. onSelect isn't called here, so the owner has to
  // reset its own button.
  selectPlayerUID_ = kNoCard;
  wrapContent->SetCount(Count(lstPlayerBase));
  scrollUI->ResetPosition();
}

void LegendPlayerRegisterPossibleUI::SetWrapContent(Object& cell, int, int realIndex) {
  const Ptr<PlayerBase>& card = At(lstPlayerBase, realIndex);
  cell.name = Format("Entry{0}", realIndex);
  Ref<LegendPlayerRegisterItemUI> item = cell.Get<LegendPlayerRegisterItemUI>();
  item->onClickCard = {this, &LegendPlayerRegisterPossibleUI::OnClickCard};
  item->Apply(card, card->uniqueID == selectPlayerUID_);
}

void LegendPlayerRegisterPossibleUI::OnClickCard(int uid) {
  // A second tap on the same card takes the choice back: with 7 chosen, a tap on 7 gives kNoCard
  // and onSelect(false), while a tap on 9 gives 9 and onSelect(true).
  selectPlayerUID_ = uid == selectPlayerUID_ ? kNoCard : uid;
  wrapContent->Refill();
  onSelect(selectPlayerUID_ != kNoCard);
}
