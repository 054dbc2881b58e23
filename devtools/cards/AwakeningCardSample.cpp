/*
 * Builds a card from fields that can be edited in the inspector, and puts it on three card faces.
 * `OnCreate` loads the layout and opens the inspector on this component, and `OnStart` connects
 * the button. Each click reads the fields afresh and builds a new card, so an edit shows only
 * after the next click.
 */
#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/CardUI.h"
#include "devtools/frame/Inspector.h"
#include "devtools/frame/Tool.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"

namespace {

/// Shows the card that the fields describe, from the front, from the back and small, when its button is clicked.
class AwakeningCardSample : public Component {
 public:
  void Describe(Fields& f) override {
    FIELDS(cardID, enchant, rank, skillUID, isAwakening, isLock, isCondition, condition, playStyle);
  }

 private:
  void OnCreate() override {
    Instantiate(UIResc("Tools/AwakeningCardSample").GetObject(), object());
    Inspector::Open(object())->Add("awakened", this);
  }
  void OnStart() override { object().Find<Button>("Btn_Show")->onClick.Add({this, &AwakeningCardSample::OnClick}); }

  void OnClick() {
    Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(cardID, enchant, rank);
    // If no card can be built from the fields, the faces keep what they showed.
    if (!card) return;
    // The card is completed before the loop, so that `Apply` gets its final state on all three
    // faces.
    card->Set_Awakening(isAwakening);
    card->isLock = isLock;
    card->condition = condition;
    card->playStyle = playStyle;
    card->skillUID = skillUID;
    for (const char* name : {"frontCard", "backCard", "smallCard"}) {
      Ref<CardUI> face = object().Find<CardUI>(name);
      face->Apply(card);
      face->SetLockActive(isLock, isAwakening);
      face->SetConditionActive(isCondition, isAwakening);
      face->SetActive(true);
    }
  }

  int cardID = 1106, enchant = 10, rank = 3, skillUID = 340517;
  bool isAwakening = true, isLock = false, isCondition = false;
  ConditionState condition = ConditionState::Normal;
  PlayStyle playStyle = PlayStyle::RED;
};

}  // namespace

INSPECT_ENUM(ConditionState)
INSPECT_ENUM(PlayStyle)
TOOL("awakened", AwakeningCardSample, "the look of an awakened card; its fields are set in the inspector")
