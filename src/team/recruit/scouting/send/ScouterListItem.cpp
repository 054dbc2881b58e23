/*
 * Shows one scout with his price, his offer of a free dispatch or his remaining time. Apply copies
 * the scout and the offer out of the manager and fills in what stays the same. ShowState then
 * works from these copies on each update, so the display changes when a timer runs out, without a
 * new call of Apply.
 */
#include "team/recruit/scouting/send/ScouterListItem.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "team/recruit/scouting/send/CardEmblemInfo.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ScouterListItem)

using Manage::Utility::GetMoneyText;

void ScouterListItem::Describe(Fields& f) {
  FIELDS(label_Title, label_Overall, label_Cost, label_Time, sprite_Scouter, sprite_Cost, go_CostGroup, go_OriginCost,
         go_ActiveGroup, go_FreeGroup, go_FreeLater, uiEmblems);
  METHOD(OnClickScout);
}

void ScouterListItem::Apply(const ManageScoutSendData& data, const ScoutManager& scouts) {
  scoutKind = data.nScoutKind;
  const Scouter* away = scouts.GetScouterByKind(scoutKind);
  // For a scout at home, an empty one stands in; he has no time left, so ShowState needs no
  // separate case.
  scouter = away ? *away : Scouter();
  // Kinds count from 1 and the offers from 0, so kind 1 has the offer at index 0.
  advert = AtOrEmpty(scouts.scoutEventInfo.lstFreeADEvent, scoutKind - 1);

  UIUtil::SetLabel(label_Title, ScoutManager::NameOf(scoutKind));
  UIUtil::SetLabel(label_Overall, ScoutManager::OverallOf(scoutKind));
  UIUtil::SetSprite(sprite_Scouter, ScoutManager::IconOf(scoutKind));
  uiEmblems->Apply(data);
  ShowCost(data, scouts);
  ShowState();
}

void ScouterListItem::ShowState() {
  constexpr float kAway = 0.2f;
  // At most one of the three groups for time, free dispatch and price is shown: being away goes
  // first, then the offer. A scout at home whose offer still has to wait shows his price together
  // with the note about the later offer.
  bool isAway = scouter.secondsLeft() > 0, isFree = !isAway && advert.isReward();
  UIUtil::SetAlpha(sprite_Scouter, isAway ? kAway : 1);
  UIUtil::SetLabel(label_Time, scouter.timeText());
  UIUtil::SetActive(go_ActiveGroup, isAway);
  UIUtil::SetActive(go_FreeGroup, isFree);
  UIUtil::SetActive(go_CostGroup, !isAway && !isFree);
  UIUtil::SetActive(go_FreeLater, !isAway && !isFree && advert.isFreeEvent);
}

void ScouterListItem::ShowCost(const ManageScoutSendData& data, const ScoutManager& scouts) {
  constexpr const char* kOldPrice = "label_Price";
  ScoutPrice price = scouts.DispatchPrice(scoutKind);
  UIUtil::SetSprite(sprite_Cost, price.icon());
  UIUtil::SetLabel(label_Cost, GetMoneyText(price.amount));
  // The price from the table, before any discount.
  UIUtil::SetLabel(go_OriginCost, kOldPrice, GetMoneyText(data.nSendCosts));
  // With a full price of 200, a price of 150 shows the old one beside it; a price of 200 doesn't.
  UIUtil::SetActive(go_OriginCost, price.amount < data.nSendCosts);
}
