/*
 * Takes a chosen card from its recipe to the finished product. Clicks in the UI lead to questions
 * and then to requests; the state changes when the server answers, and the handlers at the end
 * then redraw the workshop if it is still shown. Material and card are looked up in
 * `LegendManager` through `selectLegendUID`, so that must be set before `Enter`. The server has
 * separate messages for legend cards and top cards, and both kinds run through the same `Take`
 * functions.
 */
#include "crafting/legend/workshop/LegendManufactureScene.h"

#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendMessages.h"
#include "crafting/legend/workshop/LegendManufactureSceneUI.h"
#include "crafting/scene/LegendScene.h"
#include "crafting/scene/LegendSceneUI.h"
#include "crafting/widgets/EffectCardManufacture.h"
#include "economy/MoneyUtility.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopPopUp.h"
#include "net/GlobalProtocol.h"
#include "net/Refuse.h"
#include "team/recipes/LegendPlayerRegisterBoxUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;
using namespace Legend;

namespace {

constexpr std::string_view kLegendContractRefresh = "LegendContract";
constexpr StringId kAskToCraft{940045}, kAskToFinish{940046}, kAskHarderTrophy{961060}, kRegistered{940041},
    kNotSpare{940066};

// Each type of card has an advert category of its own, used both for reporting the offer and for
// showing the video.
ADCategory AdOf(const CardInfo& card) {
  return card.cardType == CType::Legend ? ADCategory::LegendManufacture : ADCategory::PrimeLegendManufacture;
}

}  // namespace

void LegendManufactureScene::Enter() {
  constexpr StringId kCardCrafting{940001}, kWorkshop{940049};
  LegendSubScene::Enter();
  // A link (`AppMove`) can lead here before the user has chosen a card.
  if (!material() || !card()) return scene.StateChange(Type::Main);
  MainBottomUI::Active();
  MainTopUI::Active(true, kCardCrafting, kWorkshop);
  ui = sceneUI()->ActiveUI(sceneType).As<LegendManufactureSceneUI>();
  ui->onCompleted = {this, &LegendManufactureScene::Apply};
  ManufactureMaterialUI& recipe = *ui->materialUI;
  recipe.onClickMaterialCard = {this, &LegendManufactureScene::OnClickMaterialCard};
  recipe.onClickManufacture = {this, &LegendManufactureScene::OnClickManufacture};
  // One callback serves two states. While the card is being made, the click offers to finish it
  // for cash and asks first; otherwise it collects the card without a question.
  recipe.onClickComplete = {this, [this] {
                              AppSound::PlayUISound(UIEffectSound::Ok);
                              card()->cardState == CardState::Manufacture ? OnClickFinishNow() : Collect();
                            }};
  recipe.onClickAD = {this, &LegendManufactureScene::OnClickAD};
  if (card()->cardState == CardState::Manufacture &&
      AdManager::Inst().IsActiveCountLimitAD(ADCOUNTLIMIT::LegendManufacture))
    GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, AdOf(*card()));
  // Draws what is known already. When the shop's list arrives, its handler calls `Apply` again to
  // fill in the price.
  Apply();
  // Every recipe needs a contract. If the user lacks it, the page shows its price, which comes with the shop's list.
  if (material()->itemStackCount() < material()->itemValue &&
      !GoodsManager::Inst().IsExistGoodsList(GoodsCategory::Coupon))
    GProtocol::OnSend_R_SHOP_LIST(GoodsCategory::Coupon);
  // The user may have bought the contract in the shop, so the page is redrawn when the shop
  // closes. `Exit` must remove the entry under the same name, or it would call `Apply` after `ui`
  // has been cleared.
  RefreshUI::Register(kLegendContractRefresh, RefreshType::Shop_Close, {this, &LegendManufactureScene::Apply});
}

void LegendManufactureScene::Exit() {
  RefreshUI::Remove(kLegendContractRefresh);
  UIUtil::SetActive(std::exchange(ui, nullptr), false);
}

bool LegendManufactureScene::OnBack() {
  scene.StateChange(Type::Main);
  return true;
}

void LegendManufactureScene::Apply() {
  if (material() && card()) ui->Apply(*material(), *card());
}

// Looked up anew at each use, like `card`, so that no pointer is kept while a box is open or an
// answer is on its way. The result is null if the selected id is not found.
const MaterialInfo* LegendManufactureScene::material() const {
  return LegendManager::Inst().FindMaterial(LegendManager::Inst().selectLegendUID);
}

const CardInfo* LegendManufactureScene::card() const {
  return LegendManager::Inst().FindCard(LegendManager::Inst().selectLegendUID);
}

void LegendManufactureScene::OnClickMaterialCard(const PlayerMaterial& slot) {
  LegendPlayerRegisterBoxUI::Open(slot, {this, &LegendManufactureScene::OnClickRegister});
}

// Called by the register box with the slot and the card chosen for it in `playerUID`. A locked
// card is turned down here, with the same message that the server's `NotSpare` refusal brings, so
// no request is sent for it.
void LegendManufactureScene::OnClickRegister(const PlayerMaterial& slot) {
  Ptr<PlayerBase> chosen = CardManager::Inst().FindCard(slot.playerUID);
  if (!chosen || !card()) return;
  if (chosen->isLock) return MessageUI::Active(kNotSpare);
  GProtocol::OnSend_R_LEGEND_UPDATE_MATERIAL(card()->cardType, card()->legendUID, slot);
}

// The first of up to two questions: `AskForTrophy` adds the second if a harder trophy would be
// spent, and `Manufacture` sends the request.
void LegendManufactureScene::OnClickManufacture() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  MessageBoxUI::Ask({.msg = kAskToCraft}, {this, &LegendManufactureScene::AskForTrophy});
}

void LegendManufactureScene::AskForTrophy() {
  // If the material is gone, this goes on to `Manufacture`, which checks again and sends nothing.
  if (!material() || !LegendManager::IsUseUpperTrophyMaterial(*material())) return Manufacture();
  MessageBoxUI::Ask({.msg = kAskHarderTrophy}, {this, &LegendManufactureScene::Manufacture});
}

void LegendManufactureScene::Manufacture() {
  // Checked here too, because up to two boxes have been open since the click.
  if (card() && material()) GProtocol::OnSend_R_LEGEND_MANUFACTURE(card()->cardType, *material());
}

void LegendManufactureScene::OnClickFinishNow() {
  // The price shown is that of the moment of the click. `Collect` works it out again when the user
  // agrees.
  MessageBoxUI::Ask({.msg = kAskToFinish}, {this, &LegendManufactureScene::Collect}, {.nCash = card()->GetCashCount()});
}

void LegendManufactureScene::Collect() {
  if (!card()) return;
  // The price for finishing the card at once falls as time passes, even while the user is being asked. A finished card
  // costs nothing.
  int cost = card()->GetCashCount();
  if (!Manage::App::Utility::IsValidByMoney(E_GAME_MONEY::eGM_CASH, cost)) return;
  // The state is read at the moment of sending. If the card became ready while the user was being
  // asked, the request says `None` instead of `Dia`.
  RewardType rewardType = card()->cardState == CardState::Manufacture ? RewardType::Dia : RewardType::None;
  GProtocol::OnSend_R_LEGEND_REWARD(card()->cardType, card()->legendUID, rewardType, cost);
}

void LegendManufactureScene::OnClickAD() {
  // Type and id are copied, so that the request concerns the card for which the video was started,
  // whatever is selected when it ends.
  auto shorten = [type = card()->cardType, uid = card()->legendUID] {
    GProtocol::OnSend_R_COMMERCIAL_MANUFACTURE_TIME_DECREASE(uint8_t(type), uid);
  };
  RewardedVideoPlugin::ShowRV({this, shorten}, {}, AdOf(*card()));
}

// The server's answers.

namespace {

// Turns the server's reasons for refusing a step into messages. The answers on materials, crafting
// and collecting share it.
void RefuseCrafting(Net::Result result) {
  using enum GProtocol::LegendRefusal;
  constexpr StringId kNotRegistrable{823711}, kNotWithThisCard{823713}, kNotFinished{940515}, kMaterialsMissing{823712};
  Net::Refuse(result, {{WrongSlot, kNotRegistrable},
                       {WrongState, kNotWithThisCard},
                       {NotReady, kNotFinished},
                       {NotSpare, kNotSpare},
                       {Missing, kMaterialsMissing}});
}

void TakeMaterial(const Ref<LegendScene>& scene, PacketRead& in, CType type) {
  // The answer is read before the page is looked for, so the new state is taken in even if the
  // user has left the workshop. The other handlers keep this order.
  if (Net::Result result = GProtocol::OnRecv_A_LEGEND_UPDATE_MATERIAL(in, type); !result.isOK())
    return RefuseCrafting(result);
  MessageUI::Active(kRegistered, {.activeTime = kBriefly, .isActiveBlock = false});
  if (auto workshop = scene->Shown<LegendManufactureScene>()) workshop->Apply();
}

void TakeManufacture(const Ref<LegendScene>& scene, PacketRead& in, CType type) {
  if (Net::Result result = GProtocol::OnRecv_A_LEGEND_MANUFACTURE(in, type); !result.isOK())
    return RefuseCrafting(result);
  if (auto workshop = scene->Shown<LegendManufactureScene>()) workshop->Apply();
}

void TakeReward(const Ref<LegendScene>& scene, PacketRead& in, CType type) {
  // Filled while the answer is read; the effect at the end needs it. A refusal returns before the
  // money, the page or the effect is touched.
  Ptr<PlayerBase> player;
  if (Net::Result result = GProtocol::OnRecv_A_LEGEND_REWARD(in, type, player); !result.isOK())
    return RefuseCrafting(result);
  MainTopUI::RefreshMyMoney();
  // The page is left before the effect opens. If the user has already gone elsewhere, they stay
  // there and just see the effect.
  if (scene->Shown<LegendManufactureScene>()) scene->OnBack();
  using enum EffectCardManufacture::Kind;
  EffectCardManufacture::Open(type == CType::Legend ? Legend : TopCard, player);
}

}  // namespace

SCENE_ANSWER(LegendScene, A_LEGEND_UPDATE_MATERIAL) { TakeMaterial(scene, in, CType::Legend); }
SCENE_ANSWER(LegendScene, A_TOP_CARD_UPDATE_MATERIAL) { TakeMaterial(scene, in, CType::NewCard); }
SCENE_ANSWER(LegendScene, A_LEGEND_MANUFACTURE) { TakeManufacture(scene, in, CType::Legend); }
SCENE_ANSWER(LegendScene, A_TOP_CARD_MANUFACTURE) { TakeManufacture(scene, in, CType::NewCard); }
SCENE_ANSWER(LegendScene, A_LEGEND_REWARD) { TakeReward(scene, in, CType::Legend); }
SCENE_ANSWER(LegendScene, A_TOP_CARD_REWARD) { TakeReward(scene, in, CType::NewCard); }

SCENE_ANSWER(LegendScene, A_SHOP_LIST) {
  // If the shop is open, it has asked for the list, so the shop's own handler takes the answer.
  if (ShopPopUp::Inst) return GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_SHOP_LIST, in);
  GProtocol::OnRecv_A_SHOP_LIST(in);
  if (auto workshop = scene->Shown<LegendManufactureScene>()) workshop->Apply();
}

// One message covers both types of card here. A refusal goes to the general `Net::Refuse`, because
// `RefuseCrafting` maps the reasons of the crafting requests.
SCENE_ANSWER(LegendScene, A_COMMERCIAL_MANUFACTURE_TIME_DECREASE) {
  if (Net::Result result = GProtocol::OnRecv_A_COMMERCIAL_MANUFACTURE_TIME_DECREASE(in); !result.isOK())
    return Net::Refuse(result);
  if (auto workshop = scene->Shown<LegendManufactureScene>()) workshop->Apply();
}
