/*
 * Takes the tutorial's answers in whatever scene they arrive. A completion answer ends a running
 * tutorial even if it was refused; the reward is told only on success.
 */
#include "menu/tutorial/TutorialManager.h"
#include "menu/tutorial/TutorialMessages.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"

using namespace Net;

ANSWER_ANYWHERE(A_TUTORIAL_USER_INFO) { GProtocol::OnRecv_A_TUTORIAL_USER_INFO(in); }

ANSWER_ANYWHERE(A_TUTORIAL_COMPLETE) {
  Result result = GProtocol::OnRecv_A_TUTORIAL_COMPLETE(in);
  constexpr StringId kNotSaved{992003};
  if (!result.isOK()) Refuse(result, {{kAnyOther, kNotSaved}});
  if (result.isOK()) TutorialManager::Inst().TellReward();
  if (TutorialManager::Inst().IsTutorial()) TutorialManager::Inst().End();
}
