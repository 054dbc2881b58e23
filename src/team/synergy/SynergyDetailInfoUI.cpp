/*
 * Fills a fixed set of places with the members of a synergy, or shows a substitute group when none
 * is chosen.
 */
#include "team/synergy/SynergyDetailInfoUI.h"

#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "team/synergy/SynergyUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SynergyDetailInfoUI)

void SynergyDetailInfoUI::Describe(Fields& f) { FIELDS(uiPlayerList, goNullGroup, members); }

void SynergyDetailInfoUI::Apply(const Synergy::Progress* progress) {
  uiPlayerList->SetActive(progress != nullptr);
  goNullGroup->SetActive(!progress);
  for (int place = 0; progress && place < Count(members); ++place) {
    // Places beyond the number of members are hidden: with eight places and five members, the last
    // three disappear. They are switched on again when a larger synergy is shown.
    members[place]->SetActive(HasIndex(progress->lstPlayers, place));
    if (!HasIndex(progress->lstPlayers, place)) continue;
    auto [playerID, isLineup] = progress->lstPlayers[place];
    members[place]->GetInChildren<CardUI>()->Apply(playerID, 1, 0);
    UIUtil::SetActive(members[place]->Find<Sprite>("sprite_Absent"), !isLineup);
  }
}
