/*
 * Handles the server's answers about the inventory: more room, releases, locks and regrants. The
 * protocol functions read each message and update the data; the handlers then redraw the scene or
 * tell the user why a request was refused. Locking can take several requests: the IDs still to be
 * sent wait in the inventory scene, and each successful answer sends them on until none are left.
 */
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/PlayerBase.h"
#include "cards/staff/StaffManager.h"
#include "gamelog/LogStringUtility.h"
#include "gamelog/LogSystem.h"
#include "net/GlobalProtocol.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "team/inventory/InventoryMessages.h"
#include "team/inventory/PlayerInvenScene.h"
#include "team/inventory/Releases.h"
#include "team/scene/TeamManageScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

namespace {

constexpr StringId kTitle{925001};
constexpr StringId kMorePlayers{925826}, kMoreStaff{941121}, kPlayersNotExtended{925261}, kStaffNotExtended{941120};
constexpr StringId kPlayersLocked{929230}, kPlayersUnlocked{929231}, kStaffLocked{941118}, kStaffUnlocked{941119};
constexpr StringId kPlayerGone{925013}, kNotReleasable{925014}, kOneNotReleasable{925015}, kPlayerInUse{925016},
    kOwnPlayer{925020}, kOwnPlayerAmongThem{925021}, kPlayersNotReleased{925829};

// Locks need the inventory scene itself, because it holds the waiting IDs and sends the next
// request.
Ptr<PlayerInvenScene> InventoryOf(const Ref<TeamManageScene>& scene) {
  return scene->sceneMgr.Find(TeamManageSubSceneType::PlayerInven).As<PlayerInvenScene>();
}

void TellLog(const CardList& released) {
  Log::LogStringUtility cards;
  // Each card adds one entry under every key, so the three lists stay parallel: the second UID,
  // overall and enchant belong to the same card.
  for (const Ptr<PlayerBase>& card : released) {
    cards.Add("PlayerUID", card->playerID());
    cards.Add("Overall", card->overall());
    cards.Add("Enchant", card->playerEnchant);
  }
  Log::LogSystem::OnSend_PlayerRelease_Log(cards.ToStringComma("PlayerUID"), cards.ToStringComma("Overall"),
                                           cards.ToStringComma("Enchant"));
}

}  // namespace

SCENE_ANSWER(TeamManageScene, A_PLAYER_INVENTORY_EXTEND) {
  int size = 0;
  Result result = GProtocol::OnRecv_A_PLAYER_INVENTORY_EXTEND(in, size);
  // All refusals share one message here, unlike those of a player release, which are told apart by
  // reason.
  if (!result.isOK()) return RefuseInBox(result, {{kAnyOther, kPlayersNotExtended}}, kTitle);
  CardManager::Inst().ResetInvenCount(size);
  // The top bar shows the user's money, which the purchase of room has changed.
  MainTopUI::RefreshMyMoney();
  MessageUI::Active(kMorePlayers);
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_STAFF_INVENTORY_EXTEND) {
  int size = 0;
  Result result = GProtocol::OnRecv_A_STAFF_INVENTORY_EXTEND(in, size);
  if (!result.isOK()) return RefuseInBox(result, {{kAnyOther, kStaffNotExtended}}, kTitle);
  StaffManager::Inst().ResetInvenCount(size);
  MainTopUI::RefreshMyMoney();
  MessageUI::Active(kMoreStaff);
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_RELEASE) {
  using enum GProtocol::ReleaseRefusal;
  // Filled while the answer is read, so that the log can still name the cards after their release.
  CardList released;
  Result result = Releases::OnPlayersReleased(in, released);
  if (result.isServerOK()) {
    TellLog(released);
    return scene->Refresh();
  }
  // The reasons distinguish a single card from one among several, so the user knows whether the
  // whole selection was at fault; other reasons get the general text.
  Refuse(result, {{NoSuchCard, kPlayerGone},
                  {NotReleasable, kNotReleasable},
                  {OneNotReleasable, kOneNotReleasable},
                  {InUse, kPlayerInUse},
                  {OwnPlayer, kOwnPlayer},
                  {OwnPlayerAmongThem, kOwnPlayerAmongThem},
                  {kAnyOther, kPlayersNotReleased}});
}

SCENE_ANSWER(TeamManageScene, A_TEAMSTAFF_RELEASE) {
  Releases::OnStaffReleased(in);
  MainTopUI::RefreshMyMoney();
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_LOCK) {
  bool isLock = false;
  CardList changed;
  Result result = GProtocol::OnRecv_A_TEAMCARD_LOCK(in, isLock, changed);
  auto inventory = InventoryOf(scene);
  // The waiting IDs are taken out before the result is checked. After a refusal they are thus
  // dropped, and cannot slip into the answer to a later, unrelated lock.
  std::vector<int> rest = std::exchange(inventory->playersToLock, {});
  if (!result.isOK()) return Refuse(result);
  scene->Adjust();
  // While IDs remain, the next request goes out with the same isLock and no message appears. The
  // user is told once, after the last answer, however many requests it took.
  rest.empty() ? MessageUI::ActiveBriefly(isLock ? kPlayersLocked : kPlayersUnlocked)
               : inventory->SendLock(std::move(rest), isLock);
}

SCENE_ANSWER(TeamManageScene, A_TEAMSTAFF_LOCK) {
  bool isLock = false;
  std::vector<int> changed;
  Result result = GProtocol::OnRecv_A_TEAMSTAFF_LOCK(in, isLock, changed);
  auto inventory = InventoryOf(scene);
  // As with players, taking the list first means that a refusal ends the whole series.
  std::vector<int> rest = std::exchange(inventory->staffToLock, {});
  if (!result.isOK()) return Refuse(result);
  // Staff are adjusted in the inventory by the IDs that changed, whereas a player lock adjusts the
  // whole scene.
  inventory->Adjust(changed);
  rest.empty() ? MessageUI::ActiveBriefly(isLock ? kStaffLocked : kStaffUnlocked)
               : inventory->SendStaffLock(std::move(rest), isLock);
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_SKILL_REGRANT) {
  // The general handler takes in the new skills; what remains here is to bring the scene up to
  // date.
  GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_TEAMCARD_SKILL_REGRANT, in);
  scene->Adjust();
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_PLAYSTYLE_REGRANT) {
  GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_TEAMCARD_PLAYSTYLE_REGRANT, in);
  scene->Adjust();
}
