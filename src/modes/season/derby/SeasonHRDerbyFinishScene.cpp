/*
 * On entry, plays out the rest of the derby at the season's level before asking the server to end
 * it; without a derby manager it gives up instead.
 */
#include "modes/season/derby/SeasonHRDerbyFinishScene.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HRDerbyMessages.h"
#include "modes/season/scene/SeasonScene.h"

void SeasonHRDerbyFinishScene::Enter() {
  SeasonSubScene::Enter();
  if (!seasonMgr().events.hrDerbyMgr) return SeasonScene::GiveUp();
  seasonMgr().events.hrDerbyMgr->PlayOut(seasonMgr().seasonLevel());
  SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_HRDERBY_END());
}
