/*
 * Plays a roster change on a made-up team, without touching the user's cards. goRoaster builds the
 * team and opens the editor; the later steps need both and end the tutorial if the editor is gone.
 * Demonstrate changes the picks or the team and has the editor show the result. Apart from
 * goTeamManagement, which waits for the scene to load, each step that succeeds ends at once and
 * the next one is shown.
 */
#include "menu/tutorial/TutorialAction_Roaster.h"

#include "app/frame/AppScene.h"
#include "cards/PlayerFactory.h"
#include "cards/rosters/Roster.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "menu/tutorial/TutorialManager.h"
#include "menu/tutorial/tables/TutorialTables.h"
#include "team/editor/TeamManageRosterScene.h"
#include "team/scene/TeamManageScene.h"
#include "ui/screens/MainUI.h"

using TeamManage::LineupType;
using TeamManage::SelectCardType;

void TutorialAction_Roaster::Run() {
  TellLog({Type::goTeamManagement, Type::goRoaster, Type::DetailPopup, Type::PlayerChange1, Type::BatterChange});
  Type step{currentType};
  if (step == Type::goTeamManagement) {
    Hide();
    return AppScene::ForceLoad(SceneType::TeamManageScene);
  }
  // SetRoaster runs first and sets editor, so the second test also holds for goRoaster itself.
  if ((step == Type::goRoaster && !SetRoaster()) || !editor) return TutorialManager::Inst().End();
  Demonstrate(step);
  Stop();
}

bool TutorialAction_Roaster::SetRoaster() {
  // Counts down from the highest number, because no card of the user has such an id.
  int uniqueID = std::numeric_limits<int>::max();
  roster = MakePtr<Roster>(Roster::defRosterNo);
  for (const TutorialRosterLineupData& row : TutorialRosterLineupTBL::Rows()) {
    // The number is used up even if no card comes back, so two cards cannot share an id.
    Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(uniqueID--, row.PlayerUID);
    // The table counts the batting order from 1, the roster from 0: order 3 goes to index 2.
    if (card && row.RosterType == row.kLineup) roster->ApplyLineup(row.DHBattingOrder - 1, row.DHPosition, card, true);
    if (card && row.RosterType == row.kReserve) invenlist.push_back(card);
  }
  auto* scene = dynamic_cast<TeamManageScene*>(AppScene::scene());
  // Checks what Demonstrate reads without asking: the starter, the first two batters and a first
  // reserve who can pitch, as he replaces the starter.
  bool hasCards = roster->lineupPitchers[0].playerBase && roster->lineupBattersDHo[0].playerBase &&
                  roster->lineupBattersDHo[1].playerBase && !invenlist.empty() && invenlist[0]->isPitcher();
  if (!scene || !hasCards) return false;
  // The editor can be fetched only once its sub-scene is the one shown.
  scene->sceneMgr.MoveTo(TeamManageSubScene::Type::Roster_A, false);
  editor = scene->Shown<TeamManageRosterScene>().get();
  return true;
}

void TutorialAction_Roaster::Demonstrate(Type step) {
  TeamManage::SetInfo& picks = editor->setInfo;
  Ptr<PlayerBase>& starter = roster->lineupPitchers[0].playerBase;
  auto& order = roster->lineupBattersDHo;
  switch (step) {
    case Type::DetailPopup:
      return void(PlayerDetailBoxUI::Open(starter, nullptr, PlayerDetailBoxUI::Type::Defalut, 0, 0));
    case Type::DetailPopupClose:
      return MainUI::RemoveUI(UI::PlayerDetailBoxUI);
    case Type::PlayerSelect1:
      picks.SetSrcInfo(invenlist[0], SelectCardType::Inven);
      return editor->ShowPicks();
    case Type::PlayerSelect2:
      picks.SetDestInfo(starter, SelectCardType::Lineup);
      return editor->ShowPicks();
    case Type::BatterSelect1:
      picks.SetDestInfo(order[0].playerBase, SelectCardType::Lineup);
      return editor->ShowPicks();
    case Type::BatterSelect2:
      picks.SetSrcInfo(order[1].playerBase, SelectCardType::Lineup);
      return editor->ShowPicks();
    case Type::PlayerChange1:
      // starter refers into the roster, so this changes the line-up itself, and the old starter
      // becomes the first reserve.
      std::swap(starter, invenlist[0]);
      break;
    case Type::BatterChange:
      // Only the positions change hands; both batters keep their places in the batting order.
      std::swap(order[0].position, order[1].position);
      break;
    default:
      break;
  }
  // Reached by the steps that do not just pick a card or handle the detail box. PlayerChange1, 6,
  // shows the pitchers; setBatter, 7, and BatterChange, 10, the batters.
  editor->Demonstrate(roster, invenlist, step < Type::setBatter ? LineupType::Pitcher : LineupType::Batter);
}
