/*
 * Fills a scrolling list from the player table and shows the tapped player's card with its
 * details. `OnStart` hides the faces and sets up the list, `Fill` prepares a row and ties its
 * button to a player, and a tap leads to `Accept`.
 */
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/widgets/CardUI.h"
#include "devtools/frame/Tool.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/WrapContent.h"
#include "league/TeamUtility.h"

namespace {

/// Lists every card design, and shows the one that is tapped from the front, from the back and small.
class PlayerCardChecker : public Component {
 public:
  void Describe(Fields& f) override { FIELDS(smallCard, frontCard, backCard, name, team, year, kind, id, list); }

  void Accept(const PlayerData& player) {
    // Built before anything is changed, so a player without a card leaves the previous one on
    // show.
    Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(player.playerID);
    if (!card) return;
    currID = player.playerID;
    for (const Ref<CardUI>& face : {smallCard, frontCard, backCard}) {
      face->SetActive(true);
      face->Apply(card);
    }
    name->SetText(player.fullName());
    team->SetText(
        Manage::Utility::GetTeamNameFromID(player.teamID, UnitEnum::Language::Korean, UnitEnum::Length::Full));
    year->SetText(std::to_string(player.year));
    // A kind without a row in the table leaves the label's text as it was.
    if (auto* row = PlayerDefineKindTBL::GetKindData(player.kind)) kind->SetText(StringId{row->stringID});
    id->SetText(std::to_string(currID));
  }

 private:
  void OnStart() override {
    for (const Ref<CardUI>& face : {smallCard, frontCard, backCard}) face->SetActive(false);
    // Set before the count, so that the filler is in place once the list has rows to fill.
    list->onFill = {this, [this](Object& row, int, int index) { Fill(row, PlayerTBL::Rows()[index]); }};
    list->SetCount(PlayerTBL::GetCount());
  }

  void Fill(Object& row, const PlayerData& player) {
    row.name = std::to_string(player.playerID);
    row.Find<Label>("caption")->SetText(Format("{0}  {1}", player.playerID, player.fullName()));
    // A row can be filled again for another player; without this, a tap would still call `Accept`
    // for the earlier one too.
    row.Get<Button>()->onClick = {};
    // The reference points into the table, so the table's rows must stay in place while the list
    // can be tapped.
    row.Get<Button>()->onClick.Add({this, [this, &player] { Accept(player); }});
  }

  Ref<CardUI> smallCard, frontCard, backCard;
  Ref<Label> name, team, year, kind, id;
  Ref<WrapContent> list;
  int currID = -1;
};

class CardsTool : public Component {
  void OnCreate() override { Instantiate(UIResc("Tools/Cards").GetObject(), object()); }
};

}  // namespace

COMPONENT(PlayerCardChecker)
TOOL("cards", CardsTool, "every player card, at every stage of its growth")
