/*
 * Shows one player of a report as a card with a price and a button. Apply builds the card from the
 * player's numbers, and a click hands his number in the report to the owner.
 */
#include "team/recruit/scouting/report/ScoutPlayerListItem.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/DualCardItem.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ScoutPlayerListItem)

void ScoutPlayerListItem::Describe(Fields& f) {
  FIELDS(card, label_Price, button_Recruit, go_EffScoutOpen);
  METHOD(OnClickRecruit);
}

void ScoutPlayerListItem::Apply(const ScouterPlayer& player) {
  playerIndex = player.btPlayerIndex;
  Ptr<PlayerBase> found = PlayerFactory::BuildNewCard(player.nPlayerID, player.btEnchantValue, player.btRankValue);
  // Without a card the item hides and the rest is skipped. The same call shows it again when a
  // later report fills this place.
  SetActive(static_cast<bool>(found));
  if (!found) return;
  // Has to be set before the card is shown, since the factory isn't given the play style.
  found->playStyle = player.btPlayStyle;
  card->Apply(found);
  UIUtil::SetLabel(label_Price, Manage::Utility::GetMoneyText(player.scoutCost));
  // A player marked as complete stays visible, but can't be recruited again.
  button_Recruit->SetEnabled(!player.IsScoutComplete);
  // Hiding and showing it starts the animation again.
  UIUtil::SetActive(go_EffScoutOpen, false);
  UIUtil::SetActive(go_EffScoutOpen, true);
}
