#include "modes/homerun/scene/HomerunSceneProtocol.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/lobby/HomerunMainScene.h"
#include "modes/homerun/lobby/HomerunWeeklyRewardBoxUI.h"
#include "modes/homerun/result/HomerunResultScene.h"
#include "modes/homerun/scene/HomerunScene.h"
#include "net/Request.h"
#include "shell/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

using namespace Net::GProtocol;
using Manage::Utility::GetStringFormat;

namespace {

enum StartResult { kStarted, kNoTicket, kNoMoney, kOutOfDate };

constexpr StringId kTitle{914000};
constexpr int kFailedWithCode = 914046;

void Tell(NotiType notiType, const Text& message, dgMsgInvoke onOk = {}) {
  MessageBoxUI::Open({.notiType = notiType, .title = kTitle, .msg = message, .onMsg = onOk});
}

void StartGame() {
  HomerunManager& homerunMgr = HomerunManager::Inst();
  if (!homerunMgr.MatchStart()) return Tell(NotiType::Notification, StringId{914042});
  homerunMgr.sceneState = Homerun::HomerunState::Playing;
  AppSound::StopBGMSound();
  MainTopUI::Active(false);
  AppScene::Load(SceneType::GamePlayScene);
}

}  // namespace

void HomerunSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  switch (id) {
    case A_HOMERUNMODE_INFO:
      OnRecv_A_HOMERUNMODE_INFO(in);
      if (auto* mainScene = scene->subScene<HomerunMainScene>()) mainScene->ApplyMainUI();
      return;
    case A_HOMERUNMODE_TICKET:
      OnRecv_A_HOMERUNMODE_TICKET(in);
      return;
    case A_HOMERUNMODE_START:
      return OnStartAnswered(OnRecv_A_HOMERUNMODE_START(in));
    case A_HOMERUNMODE_END:
      return OnEndAnswered(OnRecv_A_HOMERUNMODE_END(in));
    case E_HOMERUNMODE_REWARD:
      OnRecv_E_HOMERUNMODE_REWARD(in);
      MainTopUI::RefreshMyMoney();
      return HomerunWeeklyRewardBoxUI::OpenDialog();
    default:
      return SceneProtocol::OnRecvMessage(id, in);
  }
}

void HomerunSceneProtocol::OnStartAnswered(Net::Result result) {
  switch (result.server()) {
    case kStarted:
      StartGame();
      return MainTopUI::RefreshMyMoney();
    case kNoTicket:
      return Tell(NotiType::Question, StringId{914043});
    case kNoMoney:
      return MessageUI::Active(StringId{914044});
    case kOutOfDate:
      return Tell(NotiType::Notification, StringId{914045}, {this, &HomerunSceneProtocol::OnGoToHomerunMainScene});
    default:
      return Tell(NotiType::Alert, GetStringFormat(kFailedWithCode, result.ToString()));
  }
}

void HomerunSceneProtocol::OnEndAnswered(Net::Result result) {
  constexpr int kLastMildRefusal = 2;
  if (!result.isOK())
    return Tell(result.server() <= kLastMildRefusal ? NotiType::Question : NotiType::Alert,
                GetStringFormat(kFailedWithCode, result.server()),
                {this, &HomerunSceneProtocol::OnGoToHomerunMainScene});
  MainTopUI::RefreshMyMoney();
  AppSound::PlayUISound(UIEffectSound::Celebrate);
  if (auto* resultScene = scene->subScene<HomerunResultScene>()) resultScene->Refresh();
}

void HomerunSceneProtocol::OnGoToHomerunMainScene(MsgID) { scene->Go(Homerun::HomerunState::Main); }
