#include "modes/versus/lobby/VersusQuestions.h"

#include "app/frame/AppScene.h"
#include "economy/shop/ShopPopUp.h"
#include "team/roster/Roster.h"
#include "team/scene/TeamManageSubSceneType.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageBoxUI.h"

namespace Versus {
namespace {

void Ask(NotiType kind, StringId title, StringId question, Callback<> onYes) {
  auto onMsg = IfOk(onYes);
  MessageBoxUI::Open({.msgType = MsgType::OkCancel, .notiType = kind, .title = title, .msg = question, .onMsg = onMsg});
}

}  // namespace

void AskToChangeRoster(Callback<> onYes) { Ask(NotiType::Question, {911150}, {911151}, std::move(onYes)); }

void AskToChangeLineup(int roster, Callback<> onYes) {
  using enum TeamManageSubSceneType;
  Ask(NotiType::Alert, {912097}, {912098}, [roster, onYes] {
    onYes();
    AppScene::Load(SceneType::TeamManageScene, ToInt(roster == Roster::defRosterNo ? Roster_A : Roster_B));
  });
}

void OfferTicketShop() { ShopPopUp::Offer(StringId{912042}, GoodsCategory::Item, 0, StringId{912011}); }

}  // namespace Versus
