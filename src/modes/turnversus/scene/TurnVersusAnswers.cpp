#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/grades/TurnVersusGradeResultBoxUI.h"
#include "modes/turnversus/messages/TurnVersusMessages.h"
#include "modes/turnversus/result/TurnVersusHistoryBoxUI.h"
#include "modes/turnversus/scene/TurnVersusScene.h"
#include "net/Refuse.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;

SCENE_ANSWER(TurnVersusScene, A_TURNVERSUS_USER_INFO) {
  GProtocol::OnRecv_A_TURNVERSUS_USER_INFO(in);
  scene->subScene()->Refresh();
}

SCENE_ANSWER(TurnVersusScene, E_TURNVERSUS_REWARD) {
  GProtocol::OnRecv_E_TURNVERSUS_REWARD(in);
  TurnVersusGradeResultBoxUI::Open();
  MainTopUI::RefreshMyMoney();
}

SCENE_ANSWER(TurnVersusScene, A_TURNVERSUS_MATCH_INFO) {
  constexpr StringId kNoDetails{825001};
  uint32_t matchID = 0;
  Result result = GProtocol::OnRecv_A_TURNVERSUS_MATCH_INFO(in, matchID);
  if (!result.isOK()) return Refuse(result, {{kAnyOther, kNoDetails}});
  if (scene) TurnVersusHistoryBoxUI::Open(*TurnVersusManager::Inst().GetMatchInfoEx(matchID));
}

SCENE_ANSWER(TurnVersusScene, A_TURNVERSUS_MATCH_PLAY) {
  using enum GProtocol::TurnPlayRefusal;
  constexpr StringId kCannotPlay{915042}, kTooManyMatches{915043}, kIsOver{915044}, kOpponentsTurn{915045},
      kBadRoster{915046};
  uint32_t matchID = 0;
  Result result = GProtocol::OnRecv_A_TURNVERSUS_MATCH_PLAY(in, matchID);
  if (!result.isOK()) {
    return RefuseInBox(result, {{TooManyMatches, kTooManyMatches},
                                {IsOver, kIsOver},
                                {OpponentsTurn, kOpponentsTurn},
                                {BadRoster, kBadRoster},
                                {kAnyOther, kCannotPlay}});
  }
  UserBase::Inst().InitPrevExchange();
  if (TurnVersusManager::Inst().GetMatchInfo(matchID)) return scene->OnMatchStart();
  scene->StateChange(TurnVersusSubScene::Type::MatchStart);
}

SCENE_ANSWER(TurnVersusScene, A_TURNVERSUS_MATCH_PUSH) {
  constexpr StringId kPushed{915088}, kNotPushed{915089};
  Result result = GProtocol::OnRecv_A_TURNVERSUS_MATCH_PUSH(in);
  if (!result.isOK()) return Refuse(result, {{kAnyOther, kNotPushed}});
  MessageUI::Active(kPushed);
  if (TurnVersus::MatchInfo* match = TurnVersusManager::Inst().GetMatchInfo(scene->pushedMatch)) match->MarkPushed();
  scene->subScene()->Refresh();
}
