#include "team/growth/awakening/AwakeningCardSample.h"

#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"

TEMPLATE("TeamManage/Upgrade/AwakeningCardSample", AwakeningCardSample)

void AwakeningCardSample::Describe(Fields& f) {
  FIELDS(frontCard, backCard, smallCard, cardID, enchant, rank, skillUID, isAwakening, isLock, isCondition, condition,
         playStyle);
  METHOD(OnClick);
}

void AwakeningCardSample::OnClick() {
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(cardID, enchant, rank);
  if (!card) return;
  card->Set_Awakening(isAwakening);
  card->isLock = isLock;
  card->condition = condition;
  card->playStyle = playStyle;
  card->skillUID = skillUID;
  for (const Ref<CardUI>& face : {frontCard, backCard, smallCard}) {
    face->Apply(card);
    face->SetLockActive(isLock, isAwakening);
    face->SetConditionActive(isCondition, isAwakening);
    face->SetActive(true);
  }
}
