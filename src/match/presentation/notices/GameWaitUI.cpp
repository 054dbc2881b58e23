#include "match/presentation/notices/GameWaitUI.h"

#include "app/text/TextUtility.h"
#include "engine/draw/Markup.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "ui/boxes/MessageUI.h"

using namespace Manage::Utility;

COMPONENT(GameWaitUI)

bool GameWaitUI::IsShownIn(StateType state) const { return state == StateType::Wait && gameMgr().isNetworkGame(); }

void GameWaitUI::Apply() {
  constexpr StringId kInningBegins{910330}, kTop{910020}, kBottom{910021}, kFielding{910073}, kBatting{910072};
  const Match::GameManager& match = gameMgr();
  bool isUserAtBat = match.attackTeam->isMyTeam();
  const Match::Team& other = *(isUserAtBat ? match.defenseTeam : match.attackTeam);
  bool isTop = match.gameInfo.inningType() == Match::InningType::Top;
  MessageUI::Active(GetStringFormat(kInningBegins, AsTyped(other.teamInfo->teamName), match.gameInfo.inning(),
                                    GetString(isTop ? kTop : kBottom), GetString(isUserAtBat ? kFielding : kBatting)),
                    {.activeTime = std::numeric_limits<float>::max(), .isSkip = false});
}

void GameWaitUI::OnExit(StateType state) {
  if (state == StateType::Wait) MessageUI::Break();
}
