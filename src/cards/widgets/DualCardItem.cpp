/*
 * Shows one player card as two faces, of which one is visible at a time. `Apply` stores the card,
 * makes the faces if needed, turns the front up and passes the card on to both; later setters are
 * forwarded to the faces that exist.
 */
#include "cards/widgets/DualCardItem.h"

#include "engine/layout/Template.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerCard/DualCardItem", DualCardItem)

void DualCardItem::Describe(Fields& f) { METHOD(OnCardClick); }

void DualCardItem::Apply(const Ptr<PlayerBase>& player) {
  CardUI::Apply(player);
  MakeFaces();
  for (const auto& face : faces()) face->Apply(playerBase);
}

void DualCardItem::Apply(const PlayerInMatch& player) {
  CardUI::Apply(player);
  MakeFaces();
  // Passes on the whole match record rather than its card, so that each face can use it.
  for (const auto& face : faces()) face->Apply(player);
}

void DualCardItem::Apply(int playerID, PlayStyle playStyle) { Apply(GetPlayerBase(playerID, playStyle)); }

void DualCardItem::MakeFaces() {
  if (!frontCard) frontCard = UIUtil::GetFromTemplate<CardUI>(object(), LoadTemplate("PlayerCard/FrontCard"), true);
  if (!backCard) backCard = UIUtil::GetFromTemplate<CardUI>(object(), LoadTemplate("PlayerCard/BackCard"), true);
  // This card handles the touches, so the faces must not catch them first.
  for (const auto& face : faces()) face->SetEnableCollider(false);
  SetCardActive(true);
}

// Before the first `Apply` this is empty, so the setters below do nothing.
std::vector<Ref<CardUI>> DualCardItem::faces() const {
  std::vector made{frontCard, backCard};
  std::erase_if(made, [](const Ref<CardUI>& face) { return !face; });
  return made;
}

void DualCardItem::SetSelected(bool isActive, Card::SelectType) {
  for (const auto& face : faces()) face->SetSelected(isActive, Card::SelectType::Dest);
}

void DualCardItem::SetConditionActive(bool isActive, bool isAwakening) {
  for (const auto& face : faces()) face->SetConditionActive(isActive, isAwakening);
}

void DualCardItem::SetOverall(int overall, bool isAwakening) {
  for (const auto& face : faces()) face->SetOverall(overall, isAwakening);
}

void DualCardItem::SetTextureColor(Color color) {
  if (frontCard) frontCard->SetTextureColor(color);
}

// An empty callback brings back turning the card over.
void DualCardItem::ApplyClickEvent(Callback<int> callback, int index) {
  onClickCard = std::move(callback);
  idx = index;
}

void DualCardItem::OnCardClick() { onClickCard ? onClickCard(idx) : OnSwitch(); }

void DualCardItem::OnSwitch() {
  // Relies on the two faces being in opposite states, as `SetCardActive` leaves them.
  for (const auto& face : faces()) face->SetActive(!face->isActive());
}

void DualCardItem::SetCardActive(bool isActive) {
  UIUtil::SetActive(frontCard, isActive);
  UIUtil::SetActive(backCard, !isActive);
}
