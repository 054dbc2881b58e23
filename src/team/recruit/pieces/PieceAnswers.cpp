// What the user sees after they have taken a card apart, traded pieces, or made a player from them.

#include "app/text/TextUtility.h"
#include "cards/CardResults.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "team/recruit/pieces/PieceMessages.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "team/recruit/pieces/PlayerRecruitPlayerPieceScene.h"
#include "team/recruit/pieces/daily/DailyPieceMessages.h"
#include "team/recruit/pieces/dismantle/PlayerPieceDismantleBoxUI.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;
using Manage::Utility::GetStringFormat;
using Net::kAnyOther;

static void RefreshPieces(const Ref<PlayerRecruitScene>& scene) {
  if (auto pieces = scene->Shown<PlayerRecruitPlayerPieceScene>()) pieces->Refresh();
}

SCENE_ANSWER(PlayerRecruitScene, A_TEAMCARD_DISMANTLE) {
  constexpr StringId kGained{928064}, kYouReceived{928060}, kNotPossible{928061};
  PieceCounts gained;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_DISMANTLE(in, gained);
  RefreshPieces(scene);
  if (!result.isOK()) return Net::Refuse(result, {{kAnyOther, kNotPossible}});
  PlayerPieceDismantleBoxUI::Open(gained, kGained, kYouReceived);
}

SCENE_ANSWER(PlayerRecruitScene, A_TEAMCARD_DISMANTLE_EXCHANGE_INFO) {
  GProtocol::OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_INFO(in);
  if (auto pieces = scene->Shown<PlayerRecruitPlayerPieceScene>()) pieces->RefreshTrade();
}

SCENE_ANSWER(PlayerRecruitScene, A_TEAMCARD_DISMANTLE_INSERT) {
  constexpr StringId kInserted{928074};
  constexpr int kNowInTarget = 928069;
  PieceCounts used;
  std::string reward;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_DISMANTLE_INSERT(in, used, reward);
  RefreshPieces(scene);
  if (!result.isOK()) return Net::Refuse(result);
  PlayerPieceDismantleBoxUI::Open(used, kInserted, GetStringFormat(kNowInTarget, reward));
}

SCENE_ANSWER(PlayerRecruitScene, A_TEAMCARD_DISMANTLE_EXCHANGE_REWARD) {
  constexpr StringId kReceived{928066}, kNotPossible{928067};
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_REWARD(in);
  RefreshPieces(scene);
  if (!result.isOK()) return Net::Refuse(result, {{kAnyOther, kNotPossible}});
  MessageUI::ActiveBriefly(kReceived);
}

SCENE_ANSWER(PlayerRecruitScene, A_PIECE_INFO) {
  using enum GProtocol::PieceInfoRefusal;
  constexpr StringId kNobodyOnOffer{928013};
  Net::Result result = GProtocol::OnRecv_A_PIECE_INFO(in);
  if (!result.isOK()) return Net::Refuse(result, {{NoneToday, kNobodyOnOffer}});
  scene->OnChange(PlayerRecruitScene::Type::PlayerPiece);
  if (auto pieces = scene->Shown<PlayerRecruitPlayerPieceScene>()) pieces->ShowDailyExchange();
}

SCENE_ANSWER(PlayerRecruitScene, A_PIECE_EXCHANGE) {
  using enum GProtocol::PieceExchangeRefusal;
  constexpr StringId kTooFewPieces{928016}, kTooLittleGold{928017}, kLimitReached{928018};
  constexpr StringId kSentByMail{928015};
  Net::PieceExchangeResultInfo info;
  Net::Result result = GProtocol::OnRecv_A_PIECE_EXCHANGE(in, info);
  if (!result.isOK()) {
    return Net::Refuse(result,
                       {{TooFewPieces, kTooFewPieces}, {TooLittleGold, kTooLittleGold}, {LimitReached, kLimitReached}});
  }
  MainTopUI::RefreshMyMoney();
  if (!PlayerPieceManager::Inst().playerPieceData.TakeExchange(info.slotNo, info.playerUID, info.usePiece))
    return PlayerRecruitPlayerPieceScene::TellThatOfferChanged();
  if (auto pieces = scene->Shown<PlayerRecruitPlayerPieceScene>()) pieces->ShowDailyExchange();
  MessageUI::ActiveBriefly(kSentByMail);
}

SCENE_ANSWER(PlayerRecruitScene, A_PIECE_DAILYCOUNT_EXTEND) {
  Net::Result result = GProtocol::OnRecv_A_PIECE_DAILYCOUNT_EXTEND(in);
  if (!result.isOK()) return Net::Refuse(result);
  MainTopUI::RefreshMyMoney();
  if (auto pieces = scene->Shown<PlayerRecruitPlayerPieceScene>()) pieces->ShowDailyExchange();
}
