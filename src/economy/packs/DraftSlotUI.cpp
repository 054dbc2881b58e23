/*
 * Shows one card of an opened pack, either a player or a staff member, on a shared slot. Apply
 * fills in the card and remembers its price and whether it is good; TurnUp and LayOpen later use
 * the latter to pick the clip. Clear hides the card between uses, and either of those two brings
 * it back.
 */
#include "economy/packs/DraftSlotUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/widgets/StaffDualCardUI.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/DualCardItem.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/Draft/Slot", DraftSlotUI)

void DraftSlotUI::Describe(Fields& f) {
  FIELDS(card, playerCard, staffCard, Clues, priceGroup, MaterialGroup, Eff_AddEffect_Good, EffectShow, EffectSelect,
         EffectUnSelect, Label_Auction_Price, Edge, lights, kindColors);
}

void DraftSlotUI::Apply(const Ptr<PlayerBase>& player) {
  playerCard->Apply(player);
  // Lay hides the clues for other cards, so they needn't be filled in.
  if (player->isGoodCard()) Clues->Apply(player);
  price_ = player->price;
  UIUtil::SetLabel(Label_Auction_Price, Manage::Utility::GetMoneyText(price_));
  Manage::Utility::ApplyMaterialLabel(MaterialGroup, player->playerID());
  // Has to come before Tint, which reads the isGood_ that is stored here.
  Lay(true, player->isGoodCard());
  Tint(player->cardKind());
}

void DraftSlotUI::Apply(const Ptr<StaffBase>& staff) {
  staffCard->Apply(staff);
  // Staff have no price; 0 also replaces that of a player who was in this slot before, so a total
  // over the slots stays right.
  price_ = 0;
  Lay(false, staff->isGoodCard());
  Tint(0);
}

void DraftSlotUI::Clear() {
  UIUtil::SetActive(card, false);
  ShowChoice(Choice::None);
}

void DraftSlotUI::Lay(bool isPlayer, bool isGood) {
  isGood_ = isGood;
  UIUtil::SetActive(playerCard, isPlayer);
  UIUtil::SetActive(staffCard, !isPlayer);
  UIUtil::SetActive(Clues, isPlayer && isGood);
  UIUtil::SetActive(priceGroup, isPlayer);
  UIUtil::SetActive(MaterialGroup, isPlayer);
  UIUtil::SetActive(Eff_AddEffect_Good, false);
}

void DraftSlotUI::Tint(int cardKind) {
  // The list needs at least one colour: with three of them, kind 5 falls back to index 0.
  Color glow = kindColors[HasIndex(kindColors, cardKind) ? cardKind : 0];
  // Decided before the fallback below, which would otherwise make the edge light up for ordinary
  // cards whose own colour is transparent.
  UIUtil::SetActive(Edge, isGood_ || glow.a > 0);
  if (glow.a == 0) glow = kindColors[0];
  // Each light keeps its own alpha and takes only the hue.
  for (const auto& light : lights) light->color = {glow.r, glow.g, glow.b, light->color.a};
}

float DraftSlotUI::TurnUp() {
  // A good card turns up after a drum roll, which lasts this long in the sound and in the clip.
  float suspense = isGood_ ? 1.5f : 0;
  UIUtil::SetActive(card, true);
  card->Play(isGood_ ? "TurnGood" : "Turn");
  AppSound::PlayUISound(UIEffectSound::Card_Draft_Open, true, 0, suspense);
  // The drum roll is played without the suspense that the other two sounds are given.
  if (isGood_) AppSound::PlayUISound(UIEffectSound::Draft);
  if (isGood_) AppSound::PlayUISound(UIEffectSound::Card_Draft_Good, true, 0, suspense);
  // The caller has to wait this long before it goes on to the next card.
  return suspense;
}

void DraftSlotUI::LayOpen() {
  UIUtil::SetActive(card, true);
  card->JumpToEnd(isGood_ ? "TurnGood" : "Turn");
}

// Only the player's card gets the callback; a staff card in this slot doesn't report taps.
void DraftSlotUI::ListenTo(Callback<int> onClick, int index) { playerCard->ApplyClickEvent(std::move(onClick), index); }

void DraftSlotUI::Flip() { playerCard->OnSwitch(); }

void DraftSlotUI::ShowChoice(Choice choice) {
  // At most one of the three effects is on, and None turns them all off.
  UIUtil::SetActive(EffectShow, choice == Choice::Open);
  UIUtil::SetActive(EffectSelect, choice == Choice::Taken);
  UIUtil::SetActive(EffectUnSelect, choice == Choice::Passed);
}
