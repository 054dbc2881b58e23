/*
 * Handles answers about a single card: changed skill or play style, record, price and auction
 * prices. The handlers pass the packet to a reader, or read it themselves, and then refresh the
 * screen concerned, chiefly the player detail box. A refused skill, style or record answer is
 * shown to the user with the result's text, while a refused weekly price is dropped silently.
 */
#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/CardMessages.h"
#include "cards/PlayerBase.h"
#include "cards/utility/SearchUtility.h"
#include "economy/carddetail/PlayStyleChangeMessageBoxUI.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/carddetail/RegrantMessages.h"
#include "economy/carddetail/SkillChangeMessageBoxUI.h"
#include "economy/market/AuctionMessages.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/awakening/PlayerAwakeningUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

using namespace Net;

using Manage::Utility::GetStringFormat;

ANSWER_ANYWHERE(A_TEAMCARD_SKILL_REGRANT) {
  constexpr StringId kSkillNotChanged{925252};
  PlayerSkillResultInfo info;
  Result result = GProtocol::OnRecv_A_TEAMCARD_SKILL_REGRANT(in, info);
  if (result.isOK()) {
    // `info` carries the former skill, since the card already holds the new one when the reader
    // returns.
    Log::LogSystem::OnSend_PlayerSkilChange_Log(info.player->uniqueID, info.oldSkill, info.player->skillUID);
    SkillChangeMessageBoxUI::Open(info.player->skillUID, info.oldSkill);
    PlayerDetailBoxUI::Adjust();
  } else {
    MessageUI::ActiveBriefly(GetStringFormat(kSkillNotChanged, result.ToString()));
  }
  // Runs after a failure, too, so the money on display is renewed either way.
  MainTopUI::RefreshMyMoney();
}

ANSWER_ANYWHERE(A_TEAMCARD_PLAYSTYLE_REGRANT) {
  constexpr StringId kStyleNotChanged{925270};
  PlayerPlayStyleResultInfo info;
  Result result = GProtocol::OnRecv_A_TEAMCARD_PLAYSTYLE_REGRANT(in, info);
  if (result.isOK()) {
    // The former style arrives as a plain number and is cast for the box; the card itself supplies
    // the new one.
    PlayStyleChangeMessageBoxUI::Open(info.player->playStyle, PlayStyle(info.oldPlayStyle));
    PlayerDetailBoxUI::Adjust();
  } else {
    MessageUI::ActiveBriefly(GetStringFormat(kStyleNotChanged, result.ToString()));
  }
  MainTopUI::RefreshMyMoney();
}

ANSWER_ANYWHERE(A_TEAMCARD_RECORD) {
  constexpr StringId kNotice{900088}, kRecordNotLoaded{924051};
  PlayerRecordInfo info;
  Result result = GProtocol::OnRecv_A_TEAMCARD_RECORD(in, info);
  // The answer's data goes straight to the detail box; the alert below is for the failed case.
  if (result.isOK()) return PlayerDetailBoxUI::Refresh(PlayerDetailBoxUI::eRefreshType::record, info);
  MessageBoxUI::Open(
      {.notiType = NotiType::Alert, .title = kNotice, .msg = GetStringFormat(kRecordNotLoaded, result.ToString())});
}

ANSWER_ANYWHERE(A_CARD_PRICE) {
  Answered(PROTOCOL_TYPE::R_CARD_PRICE);
  int playerID, uniqueID;
  uint8_t enchant, rank;
  int64_t price;
  // The price stands before the rank here, whereas the calls below take the rank first.
  in.Into(playerID, uniqueID, enchant, price, rank);

  // Comes before the branches, so the price is updated even if neither of the screens below is
  // open.
  Manage::Utility::RefreshPlayerPrice(playerID, enchant, rank, price);
  // The detail box has precedence: while it is active, the upgrade scene's branch is skipped, even
  // if that scene is the current one.
  if (MainUI::IsActiveUI(UI::PlayerDetailBoxUI)) {
    MainUI::GetUI<PlayerDetailBoxUI>(UI::PlayerDetailBoxUI)->setInfo.SetPrice(playerID, enchant, rank, price);
    PlayerDetailBoxUI::Refresh(PlayerDetailBoxUI::eRefreshType::Price);
  } else if (AppScene::sceneType() == SceneType::TeamManageScene &&
             Contains(PlayerUpgradeScene::kTypes, TeamManageSubSceneType{AppScene::Inst().subSceneType})) {
    // The experience that a card needs for its awakening equals its price. That number no longer changes once the user
    // has given the card some experience.
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uniqueID);
    if (card && card->isAwakenable() && card->Get_AwakeningEXP() == 0) card->Set_AwakeningRequiredEXP(price);
    // Runs whether or not the required experience was just set, so the slot is also redrawn for a
    // card that already has some experience.
    if (PlayerAwakeningUI::main) PlayerAwakeningUI::main->Update_TargetSlot(uniqueID);
  }
}

ANSWER_ANYWHERE(A_AUCTION_WEEKLY_PRICE) {
  Auction::WeeklyPrice graph;
  // On success the graph goes to the box's auction part; otherwise the box keeps what it shows.
  if (GProtocol::OnRecv_A_AUCTION_WEEKLY_PRICE(in, graph).isOK())
    PlayerDetailBoxUI::Refresh(PlayerDetailBoxUI::eRefreshType::Auction, graph);
}

ANSWER_ANYWHERE(A_AUCTION_BASEPRICE_EX) {
  // The result is not looked at, so the auction price views are refreshed after a failure as well.
  GProtocol::OnRecv_A_AUCTION_BASEPRICE_EX(in);
  RefreshUI::Action(RefreshType::Auction_Price);
}
