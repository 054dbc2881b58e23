/*
 * Binds one card to a widget, marks the rosters that hold it, and passes a tap on to the owner
 * only if the card can be spared. Apply has to run first, because uniqueID and CheckSpare read the
 * card back from cardUI; no copy of it is kept here.
 */
#include "team/recipes/LegendPlayerRegisterItemUI.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/Roster.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/LegendPlayerRegisterItemUI", LegendPlayerRegisterItemUI)

void LegendPlayerRegisterItemUI::Describe(Fields& f) {
  FIELDS(cardUI, go_AllRosterGroup, go_RoasterGroup, label_Roster);
}

void LegendPlayerRegisterItemUI::Apply(const Ptr<PlayerBase>& card, bool isSelected) {
  cardUI->Apply(card);
  cardUI->SetSelected(isSelected, isSelected ? Card::SelectType::Dest : Card::SelectType::None);
  cardUI->onClickUID = {this, &LegendPlayerRegisterItemUI::OnClickCard};
  SetRosterState(card->IsIncludeToRoster(Roster::defRosterNo), card->IsIncludeToRoster(Roster::maxRosterNo));
}

int LegendPlayerRegisterItemUI::uniqueID() const { return cardUI->uniqueID(); }

bool LegendPlayerRegisterItemUI::CheckSpare() const {
  constexpr StringId kNotSpare{940066};
  bool isSpare = !cardUI->playerBase->IsIncludeToRoster() && !cardUI->playerBase->isLock;
  if (!isSpare) MessageUI::Active(kNotSpare);
  return isSpare;
}

void LegendPlayerRegisterItemUI::SetRosterState(bool bARoster, bool bBRoster) {
  // A card in both rosters shows only this group, and a card in just one shows only the next, with
  // its letter. A card in neither hides both, though the label is still set to "B".
  go_AllRosterGroup->SetActive(bARoster && bBRoster);
  go_RoasterGroup->SetActive(bARoster != bBRoster);
  UIUtil::SetLabel(label_Roster, bARoster ? "A" : "B");
}

void LegendPlayerRegisterItemUI::OnClickCard(int uid) {
  if (onClickCard && CheckSpare()) onClickCard(uid);
}
