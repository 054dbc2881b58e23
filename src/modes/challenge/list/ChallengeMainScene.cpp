#include "modes/challenge/list/ChallengeMainScene.h"

#include "modes/challenge/ChallengeTexts.h"
#include "modes/challenge/list/ChallengeMainUI.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "modes/challenge/scene/ChallengeScene.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/RefreshUI.h"

static constexpr std::string_view kNewDayKey = "ChallengeMain";

void ChallengeMainScene::Enter() {
  ChallengeSubScene::Enter();
  MainTopUI::Active(true, {}, Challenge::kTitle);
  MainBottomUI::Active();
  ui = scene.sceneUI->Active<ChallengeMainUI>(ToInt(sceneType), "Challenge/ChallengeMainUI");
  ui->onClickPlay = [](const Challenge::ListInfo& entry) { Net::GProtocol::OnSend_R_CHALLENGE_MATCHSTART(entry); };
  ui->SetList();
  RefreshUI::Register(kNewDayKey, RefreshType::Attendance, [] { Net::GProtocol::OnSend_R_CHALLENGE_LIST(); });
}

void ChallengeMainScene::Exit() {
  RefreshUI::Remove(kNewDayKey);
  ChallengeSubScene::Exit();
}

void ChallengeMainScene::RefreshList() { ui->SetList(); }
