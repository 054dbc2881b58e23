/*
 * Lists the batters as cards, sorted by the chosen stat, and reports which one is selected. Both a
 * new list and a new sort order rebuild the cards and then propose a batter through the same
 * callback that a tapped card uses. The owner answers by calling SetSelectCard, which marks the
 * card.
 */
#include "modes/homerun/start/HomerunLineupInfoUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/utility/CompareUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "team/editor/RosterChoiceBoxUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(HomerunLineupInfoUI)

using namespace Manage::Utility;
using enum TeamManage::PlayerSortType;

void HomerunLineupInfoUI::Describe(Fields& f) {
  FIELDS(uiScrollView, uiGrid, cell, label_Sort, uiSortBox);
  METHOD(OnClickSort);
}

// Takes the list by value because OnClickSort passes playerDisplayData itself, which is then
// assigned anew.
void HomerunLineupInfoUI::RefreshLineup(std::vector<Ptr<PlayerBase>> batters, int preferredID) {
  playerDisplayData = std::move(batters);
  Sort(playerDisplayData, currSortType == RContact   ? CompareBatterRContact
                          : currSortType == LContact ? CompareBatterLContact
                                                     : CompareBatterPower);
  UIUtil::SetLabel(label_Sort, RosterChoiceBoxUI::GetSortName(currSortType));
  uiGrid->DestroyChildren();
  int proposed = 0;
  for (const Ptr<PlayerBase>& batter : playerDisplayData) {
    Ref<CardUI> card = UIUtil::GetFromTemplate<CardUI>(uiGrid, cell, true);
    card->object().name = Format("Batter_{0}", batter->uniqueID);
    card->Apply(batter);
    // Cards receive the callback here, so the owner has to set it before the first refresh.
    card->onClickUID = onClickLineupCard;
    // The first batter stands unless the preferred one turns up: ids 7, 4, 9 with 4 preferred give
    // 4; with 0 preferred, 7.
    if (proposed == 0 || batter->uniqueID == preferredID) proposed = batter->uniqueID;
  }
  uiScrollView->ResetPosition();
  onClickLineupCard(proposed);
}

void HomerunLineupInfoUI::SetSelectCard(int uniqueID) {
  for (Object* place : uiGrid->children()) {
    Ref<CardUI> card = place->GetInChildren<CardUI>();
    card->SetSelected(card->uniqueID() == uniqueID, Card::SelectType::Dest);
  }
}

void HomerunLineupInfoUI::OnClickSort() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiSortBox->onChosen = {this, [this] { RefreshLineup(playerDisplayData); }};
  uiSortBox->OpenSortUI(currSortType, {Power, RContact, LContact});
}
