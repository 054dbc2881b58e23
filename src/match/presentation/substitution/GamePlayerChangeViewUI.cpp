/*
 * Lists each team's substitutions from its `changeList` while the match is in the `ChangePlayer`
 * state. Both halves of the panel use the same `ViewTeam` code with a different team.
 */
#include "match/presentation/substitution/GamePlayerChangeViewUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/substitution/GamePlayerChangeViewItem.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"

TEMPLATE("GamePlay/Panel/ChangeViewUI", GamePlayerChangeViewUI)

void GamePlayerChangeViewUI::Apply() {
  topTeam.Apply(*gameMgr().defenseTeam);
  botTeam.Apply(*gameMgr().attackTeam);
}

void GamePlayerChangeViewUI::ViewTeam::Describe(Fields& f) { FIELDS(widget_Object, unit_TeamInfo, item_ViewItem); }

void GamePlayerChangeViewUI::ViewTeam::Apply(const Match::Team& team) const {
  widget_Object->SetActive(!team.changeList.empty());
  Match::TeamDisplay::ShowTeam(unit_TeamInfo, team);
  for (int row = 0; row < Count(item_ViewItem); ++row) {
    // With two changes and four rows, rows 0 and 1 are filled and the others hidden; the check
    // also keeps the index below within the list.
    item_ViewItem[row]->SetActive(HasIndex(team.changeList, row));
    if (item_ViewItem[row]->isActive()) item_ViewItem[row]->Apply(team.changeList[row]);
  }
}
