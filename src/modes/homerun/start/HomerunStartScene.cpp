/*
 * Gathers the choices for a game in the manager's gameSetInfo and asks the server to start. Enter
 * resets the hand and buffs, opens the screen, connects its callbacks and fills its lists; from
 * then on the callbacks write the user's choices into gameSetInfo. Starting needs a ticket and a
 * batter. The button only sends the request, and the scene doesn't change here.
 */
#include "modes/homerun/start/HomerunStartScene.h"

#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "economy/shop/ShopPopUp.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/scene/HomerunScene.h"
#include "modes/homerun/start/HomerunBuffItemInfoUI.h"
#include "modes/homerun/start/HomerunLineupInfoUI.h"
#include "modes/homerun/start/HomerunStartSceneUI.h"
#include "ui/boxes/MessageBoxUI.h"

using Homerun::SelectPitcherType;

static void OfferTicketShop() {
  constexpr StringId kOfferTickets{914041}, kHomeRunRace{914022};
  ShopPopUp::Offer(kOfferTickets, GoodsCategory::Item, ItemPage::Supplies, kHomeRunRace);
}

void HomerunStartScene::Enter() {
  HomerunSubScene::Enter();
  Homerun::GameSetInfo& game = homerunMgr.gameSetInfo;
  // Buffs and hand start afresh on each entry, while the batter's id is kept and proposed again
  // below.
  game.selectBuffItemInfo = {};
  game.selectPitcherType = SelectPitcherType::Right_Hand;

  homerunStartUI = scene.sceneUI->Open<HomerunStartSceneUI>(sceneType);
  // The captured reference leads to the manager's own record, so it remains usable after Enter
  // returns.
  homerunStartUI->onClickPitcherHand = {this, [&game](SelectPitcherType hand) { game.selectPitcherType = hand; }};
  homerunStartUI->onClickStartGame = {this, &HomerunStartScene::OnClickStartGame};
  homerunStartUI->uiBuffItemInfo->onClickSelectBuff = {this, &HomerunStartScene::OnClickSelectBuff};
  homerunStartUI->uiBuffItemInfo->Apply();
  homerunStartUI->uiLineupInfo->onClickLineupCard = {this, &HomerunStartScene::OnClickLineupCard};
  // Calls OnClickLineupCard before it returns, so homerunStartUI and that callback have to be set
  // by now.
  homerunStartUI->uiLineupInfo->RefreshLineup(CardManager::Inst().GetRosterBatters(), game.selectBatterUniqueID);
  AskForTickets();
}

bool HomerunStartScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  scene.Go(Homerun::HomerunState::Main);
  return true;
}

void HomerunStartScene::OnClickLineupCard(int uniqueID) {
  homerunMgr.gameSetInfo.selectBatterUniqueID = uniqueID;
  homerunStartUI->ShowBatter(homerunMgr.batter());
}

void HomerunStartScene::OnClickSelectBuff(int buffID, bool isOn) {
  At(homerunMgr.gameSetInfo.selectBuffItemInfo, buffID) = isOn;
}

void HomerunStartScene::OnClickStartGame() {
  constexpr StringId kTitle{914000}, kBadBatter{914042};
  // Tickets are checked first: a user with neither ticket nor batter is offered the shop and
  // doesn't see the batter message.
  if (homerunMgr.ticketCount() <= 0) return OfferTicketShop();
  // The request doesn't name the batter, so the server would take a ticket even if none is chosen.
  if (!homerunMgr.batter()) return void(MessageBoxUI::Open({.title = kTitle, .msg = kBadBatter}));
  AppSound::PlayUISound(UIEffectSound::Ok);
  Net::GProtocol::OnSend_R_HOMERUNMODE_START();
}
